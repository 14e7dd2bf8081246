namespace Quenvell.UI;

/// <summary>Shows a town on its planet in the evening, and how it celebrates.</summary>
public sealed class TownPortrait : Portrait
{
    private const float Height = 26;

    /// <summary>Visible height above and below the planet's centre, in radii of the planet. Above the town there is room for rockets.</summary>
    private const float Above = 2.7f, Below = 1.2f;

    private static readonly Vector3 Star = new(-49, 40, 63);
    private static readonly Vector3 Evening = new(1.5f, 1.3f, 1.15f);

    [Service] private readonly PlanetPainter _painter = null!;
    [Service] private readonly SettlementPainter _settlements = null!;
    [Service] private readonly FireworksPainter _fireworks = null!;
    [Service] private readonly TownStages _stages = null!;
    [Service] private readonly GameTime _time = null!;

    private TownFeast _feast = null!;

    public TownPortrait()
    {
        Distance = 61;
        Pitch = 20;
        Every = 1;
    }

    public PlanetData? Planet { get; set; }

    public CivilizationData? People { get; set; }

    /// <param name="after">Seconds until the delivery arrives in the town.</param>
    public void Celebrate(float after) => _feast.Begin(People!.UID, _stages.GrowthBefore(People), _stages.HasRisen(People), after);

    public override void Draw(Frame frame)
    {
        if (Planet is null || People is null) return;
        var width = Height * frame.View.Screen.X / frame.View.Screen.Y;
        var radius = MathF.Min(Height / (Above + Below), width / SettlementPainter.WidthAt(1) / 2);
        var place = new Vector3(0, (Below - Above) / 2 * radius, 0);
        var growth = _feast.GrowthOf(People.UID, _stages.GrowthOf(People));
        var lamps = _settlements.LampsOf(People.CivilizationType, growth);
        _painter.Draw(frame, DrawnPlanet.Of(Planet, place, radius) with { Lamps = lamps }, Star, Evening);
        _settlements.Draw(frame, place, radius, People.CivilizationType, growth);
        if (_feast.SecondsAt(People.UID) is { } seconds) _fireworks.Draw(frame, place, radius, People.CivilizationType, seconds, _feast.IsGreat);
    }

    protected override void Created()
    {
        base.Created();
        _feast = new TownFeast(_time);
    }
}
