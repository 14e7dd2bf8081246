/*
 * Reads JSON assets through Configurations and checks the resulting objects or the error message.
 * Nested assets may be written in place or named by the key of another file, and the asset classes
 * at the end give the shapes that the JSON is read into.
 */
namespace Corvamere.Engine.Tests;

public sealed class ConfigurationsTest
{
    [Fact]
    public void Assets_hold_others_in_place_or_by_key()
    {
        using var app = new TestApplication(new()
        {
            ["Fleet.json"] = """{ "Ships": [ "Ship", { "Speeds": { "Tuesday": 2 }, "Place": [1, 2, 3] } ] }""",
            ["Ship.json"] = """{ "Speeds": { "Monday": 1 } }""",
        });

        var ships = app.Game.Get<Configurations>().Read<FleetSO>("Fleet").Ships;

        Assert.Equal((1, 2, new Vector3(1, 2, 3)), (ships[0].Speeds[DayOfWeek.Monday], ships[1].Speeds[DayOfWeek.Tuesday], ships[1].Place));
    }

    [Fact]
    public void An_unknown_setting_names_file_and_line()
    {
        using var app = new TestApplication(new() { ["Ship.json"] = "{\n  \"Sped\": 1 }" });
        var message = Assert.Throws<ContentException>(() => app.Game.Get<Configurations>().Read<ShipSO>("Ship")).Message;
        Assert.Matches(@"^Ship\.json\(2,.*Sped", message);
    }

    [Fact]
    public void A_configuration_that_refers_to_itself_is_an_error()
    {
        using var app = new TestApplication(new() { ["Chain.json"] = """{ "Next": "Chain" }""" });
        Assert.Contains("Chain.json", Assert.Throws<ContentException>(() => app.Game.Get<Configurations>().Read<ChainSO>("Chain")).Message);
    }

    public sealed class ChainSO : IConfigurationAsset
    {
        public LinkSO? Next { get; set; }
    }

    /// <summary>
    /// Makes the circle in Chain.json alternate between two types: the file is read as ChainSO,
    /// then as LinkSO, then would be needed as ChainSO again.
    /// </summary>
    public sealed class LinkSO : IConfigurationAsset
    {
        public ChainSO? Next { get; set; }
    }

    public sealed class FleetSO : IConfigurationAsset
    {
        public List<ShipSO> Ships { get; set; } = [];
    }

    public sealed class ShipSO : IConfigurationAsset
    {
        public Dictionary<DayOfWeek, int> Speeds { get; set; } = [];

        public Vector3 Place { get; set; }
    }
}
