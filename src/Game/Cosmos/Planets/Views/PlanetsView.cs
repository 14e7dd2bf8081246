namespace Quenvell.Game;

/// <summary>Shows the planets of a solar system on their orbits, the towns on them, and the free orbit with the planet that the player is designing.</summary>
public sealed class PlanetsView : DrawnComponent
{
    public const float SlotRadius = 30;

    private const int SlotDashes = 14;

    /// <summary>How fast the preview approaches the chosen size. The speed is this many times the difference, per second.</summary>
    private const float GrowthPerSecond = 8;

    private static readonly Vector3 SlotColour = Light.FromColour(Palette.Violet) * 1.6f;

    [Service] private readonly PlanetPreview _preview = null!;
    [Service] private readonly SettledPlanetPainter _settled = null!;
    [Service] private readonly PlanetPainter _painter = null!;
    [Service] private readonly OrbitPainter _orbits = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly World _world = null!;

    private Query _planets = null!;
    private float _previewRadius;
    private float _previewCategory;

    public override void Draw(Frame frame)
    {
        foreach (var (body, ground, before) in _planets.Each<PlanetComponentData, Transform, PreviousTransform>())
        {
            var place = Vector3.Lerp(before.Value.Position, ground.Position, frame.Part);
            if (body.IsSlot) DrawSlot(frame, body, place);
            else _settled.Draw(frame, body, place);
        }
    }

    protected override void Created()
    {
        base.Created();
        _planets = _world.Query<PlanetComponentData, Transform, PreviousTransform>();
    }

    protected override void Updated()
    {
        if (_preview.UID.Length == 0)
        {
            _previewRadius = _previewCategory = 0;
            return;
        }

        var part = Math.Min(1, GrowthPerSecond * _time.Delta);
        _previewRadius = float.Lerp(_previewRadius, _preview.Radius, part);
        _previewCategory = float.Lerp(_previewCategory, _preview.Category, part);
    }

    private void DrawSlot(Frame frame, in PlanetComponentData slot, Vector3 place)
    {
        if (_preview.UID != slot.Planet.UID)
        {
            _orbits.DrawDashes(frame, place, SlotRadius, SlotColour, SlotDashes, halfWidth: 1.6f, speed: 0.02f);
            return;
        }

        var planet = new DrawnPlanet(_preview.PlanetType, place, _previewRadius, Category: _previewCategory);
        _painter.Draw(frame, planet, slot.Centre, _settled.LightOf(slot));
    }
}
