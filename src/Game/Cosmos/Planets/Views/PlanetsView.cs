namespace Quenvell.Game;

/// <summary>Shows the planets of a solar system on their ways, who lives on them, and the free place with what is tried out there.</summary>
public sealed class PlanetsView : DrawnComponent
{
    public const float SlotRadius = 30;

    private const int SlotDashes = 14;

    /// <summary>A planet that is being built has no lights and a dim way.</summary>
    private const float UnfinishedOrbit = 0.45f;

    /// <summary>A planet grows and shrinks to the size that is tried out by so much of the difference each second.</summary>
    private const float GrowthPerSecond = 8;

    private const float SecondsToSettle = 2.5f;

    private static readonly Vector3 OrbitColour = new(0.40f, 0.58f, 1);
    private static readonly Vector3 SlotColour = Light.FromColour(Palette.Violet) * 1.6f;

    private Query _planets = null!;
    private PlanetPreview _preview = null!;
    private StarMediator _stars = null!;
    private CivilizationMediator _civilizations = null!;
    private PlanetPainter _painter = null!;
    private OrbitPainter _orbits = null!;
    private SettlementPainter _settlements = null!;
    private StarPainter _starPainter = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Newcomer _settlers = null!;
    private float _previewRadius;

    public void Init(
        World world, PlanetPreview preview, StarMediator stars, CivilizationMediator civilizations, PlanetPainter painter, OrbitPainter orbits,
        SettlementPainter settlements, StarPainter starPainter, SignalBus signalBus, GameTime time)
    {
        _planets = world.Query<PlanetComponentData, Transform, PreviousTransform>();
        (_preview, _stars, _civilizations, _signalBus, _time, _settlers) = (preview, stars, civilizations, signalBus, time, new Newcomer(time));
        (_painter, _orbits, _settlements, _starPainter) = (painter, orbits, settlements, starPainter);
    }

    public override void Draw(Frame frame)
    {
        foreach (var entities in _planets)
        {
            var planets = entities.Span<PlanetComponentData>();
            var places = entities.Span<Transform>();
            var before = entities.Span<PreviousTransform>();
            for (var i = 0; i < planets.Length; i++)
            {
                var place = Vector3.Lerp(before[i].Value.Position, places[i].Position, frame.Part);
                if (planets[i].IsSlot) DrawSlot(frame, planets[i], place);
                else DrawPlanet(frame, planets[i], place);
            }
        }
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<CreateCivilizationSignal>(signal => _settlers.Begin(signal.UID), Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_preview.UID.Length == 0) _previewRadius = 0;
        else _previewRadius += (_preview.Radius - _previewRadius) * Math.Min(1, GrowthPerSecond * _time.Delta);
    }

    private Vector3 LightOf(in PlanetComponentData planet) =>
        _starPainter.LightOf(_stars.GetDataFromSave(planet.Planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None);

    private void DrawSlot(Frame frame, in PlanetComponentData slot, Vector3 place)
    {
        if (_preview.UID == slot.Planet.UID) _painter.Draw(frame, _preview.PlanetType, place, _previewRadius, slot.Centre, LightOf(slot));
        else _orbits.DrawDashes(frame, place, SlotRadius, SlotColour, SlotDashes, halfWidth: 1.6f, speed: 0.02f);
    }

    private void DrawPlanet(Frame frame, in PlanetComponentData planet, Vector3 place)
    {
        var (isFinished, away) = (planet.Planet.CurrentPlanetState == PlanetStateEnum.Production, place - planet.Centre);
        _orbits.DrawOrbit(frame, planet.Centre, planet.OrbitRadius, OrbitColour, MathF.Atan2(away.Z, away.X), isFinished ? 1 : UnfinishedOrbit);
        var civilization = _civilizations.GetDataFromSave(planet.Planet.UID);
        var settled = civilization is null ? 0 : _settlers.PartOf(civilization.UID, SecondsToSettle);
        _painter.Draw(frame, planet.Planet.StructureType, place, planet.PlanetRadius, planet.Centre, LightOf(planet), settled);
        if (civilization is not null) _settlements.Draw(frame, place, planet.PlanetRadius, civilization.CivilizationType, civilization.KardashevScale, settled);
    }
}
