/*
 * Reads the shader values that bend the ground and the sunken heights that the camera's view works
 * out from the same wells. The tests place gravitons or a star, fly near or far, and compare the
 * number of wells, the first of them and the depth over time. Time counts, because a new well
 * deepens over several seconds.
 */
namespace Quenvell.Tests;

/// <summary>The ground sinks under the singularity and under the gravitons near the player.</summary>
public sealed class GravityWellTest : IDisposable
{
    private readonly BuiltGravitons _built = new();

    private ShaderValues Values => _built.Game.Get<Stage>().Values;

    /// <summary>
    /// The shader value carries the bits of an integer in a float. The number 1 would read as about
    /// 1.4E-45 and be cut to 0 by a plain cast, so the bits are taken over unchanged.
    /// </summary>
    private int Count => BitConverter.SingleToInt32Bits(Values.Get("_GravityWellPointsCount").X);

    public void Dispose() => _built.Dispose();

    [Fact]
    public void Only_the_nearest_visible_things_bend_the_ground()
    {
        _built.Flight.FlyTo(default);
        Assert.Equal((1, new Vector4(0, 0, 35, 30)), (Count, Values.Get("_GravityWellPoints")));

        // Forty gravitons and the singularity make 41 candidates, but only 32 are passed on. The
        // singularity, nearest to the player, keeps the first place.
        for (var i = 0; i < 40; i++) _built.Build(new Vector3(20 + i, 0, 20 + i), "field" + i);
        Assert.Equal((32, new Vector4(0, 0, 35, 30)), (Count, Values.Get("_GravityWellPoints")));

        _built.Flight.FlyTo(new Vector3(0, 0, -900));
        Assert.Equal(0, Count);
    }

    [Fact]
    public void A_star_that_becomes_a_black_hole_keeps_its_well()
    {
        using var player = new PlayerInSpace();
        var star = player.BuildStar();
        player.Enter(star);
        player.Game.Play(3);
        var before = player.Game.Get<Stage>().Values.Get("_GravityWellPoints");
        var data = player.Game.Get<StarMediator>().GetDataFromSave(star)!;
        (data.CurrentStarState, data.SupernovaRemnantType) = (StarStateEnum.SupernovaRemnant, StructureTypeEnum.BlackHole);
        player.Game.Tick();
        // Checking that Z is above zero keeps the comparison from passing with two empty values.
        Assert.Equal((true, before), (before.Z > 0, player.Game.Get<Stage>().Values.Get("_GravityWellPoints")));
    }

    [Fact]
    public void The_ground_gives_way_slowly_under_a_new_graviton_and_takes_along_what_is_seen_there()
    {
        var field = new Vector3(100, 0, 100);
        var camera = _built.Game.Get<Stage>().Main!;
        _built.Flight.FlyTo(field);
        // The height before the graviton is built, from which the later depths are measured.
        var level = camera.View.Sunk(field).Y;

        _built.Build(field, "field");
        // At sixty ticks a second the checks come 0.1, 1.8 and 4.8 seconds after the build: hardly
        // sunk, then 1.5 to 4.5 deep, then 4.5 to 7.
        _built.Game.Tick((int)(0.1 * 60));
        Assert.Equal(level, camera.View.Sunk(field).Y, 0.1);
        _built.Game.Tick((int)(1.7 * 60));
        Assert.InRange(camera.View.Sunk(field).Y, level - 4.5, level - 1.5);
        _built.Game.Tick((int)(3 * 60));
        Assert.InRange(camera.View.Sunk(field).Y, level - 7, level - 4.5);
        // ToScreen takes the sinking into account by itself, so a place on the ground is drawn
        // where its sunken point appears.
        Assert.Equal(camera.View.ToPicture(camera.View.Sunk(field)), camera.View.ToScreen(field));

        _built.Game.Get<SignalBus>().Fire(GameECSViewSignal.For(LayerTypeEnum.Space));
        _built.Game.Tick((int)(1 * 60));
        // A second after the change to the space layer the ground is level, and the place comes
        // back unchanged.
        Assert.Equal(field, camera.View.Sunk(field));
    }
}
