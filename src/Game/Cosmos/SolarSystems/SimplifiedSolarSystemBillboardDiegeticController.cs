namespace Quenvell.UI;

/// <summary>
/// Names the solar system that the player has come to and lets them enter it. The button is marked if their next goal is there, and then also leads them to it.
/// </summary>
public sealed class SimplifiedSolarSystemBillboardDiegeticController : BillboardDiegetic
{
    /// <summary>Radius of a star with its glow in the view of a sector.</summary>
    private const float StarRadius = 90;

    /// <summary>A card fits beside orbits up to this share of the screen's width.</summary>
    private const float WidestOrbits = 0.65f;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly StarGifts _gifts = null!;
    [Content] private readonly Button _enterButton = null!;
    [Content] private readonly Widget _mark = null!;
    [Content] private readonly Button _productionButton = null!;
    [Content] private readonly Label _productionNote = null!;

    private SolarSystemController _systems = null!;
    private StarMediator _stars = null!;
    private PlanetMediator _planets = null!;
    private WayToSystem _way = null!;
    private SystemEdge _edge = null!;
    private Stage _stage = null!;

    protected override float Radius => StarRadius;

    public void Init(
        SolarSystemController systems, StarMediator stars, PlanetMediator planets, WayToSystem way, SystemEdge edge, Stage stage) =>
        (_systems, _stars, _planets, _way, _edge, _stage) = (systems, stars, planets, way, edge, stage);

    protected override void Created()
    {
        base.Created();
        _enterButton.Clicked += Enter;
        _productionButton.Clicked += () => SignalBus.Fire(new SolarSystemProductionWindowSignal { UID = UID });
        SignalBus.Subscribe<SimplifiedSolarSystemBillboardDiegeticActivateSignal>(signal => Show(signal.UID), Object.Lifetime);
        SignalBus.Subscribe<StructureBuildSignal>(OnBuild, Object.Lifetime);
    }

    protected override void Enabled()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        var isLeft = star.SupernovaRemnantType != StructureTypeEnum.None;
        _title.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType) + (isLeft ? $", {StarTexts.Stage(star)}" : "");
        _gifts.Show(star);
        _productionButton.Interactable = _planets.HasPlanets(UID);
        _productionNote.Active = !_productionButton.Interactable;
    }

    protected override void Updated()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        Widget.Alpha = MakesWay() || (!StaysInPlace && IsOutOfSight(star.StarPosition)) ? 0 : 1;
        _mark.Active = _way.LeadsToGoal(star);
        _productionNote.Text = star.CurrentStarState switch
        {
            StarStateEnum.Build or StarStateEnum.Life => "It has to burn out first",
            StarStateEnum.Explosion or StarStateEnum.StarCore => "Its core waits for you", // The first stars leave nothing but their core.
            _ => "It needs a planet first",
        };
    }

    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { } star && WayToSystem.IsOpen(star)
            ? _systems.GetDataFromSave(uid)?.Position ?? star.StarPosition
            : null;

    /// <summary>
    /// The card stands beside the outermost orbit, and its line ends there, so that neither covers a planet. From close by, only the star counts.
    /// </summary>
    protected override Box FindThing(ThingsOnScreen things, Vector3 place) =>
        _edge.RadiusFromAfar(UID) is > 0 and var orbits && things.Standing(place, orbits) is var around && around.Width < WidestOrbits * _stage.Screen.X
            ? around
            : base.FindThing(things, place);

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.UID == UID && Object.Active) Show(UID);
    }

    private void Enter()
    {
        if (_stars.GetDataFromSave(UID) is { } star) _way.Take(star);
        Hide();
    }
}
