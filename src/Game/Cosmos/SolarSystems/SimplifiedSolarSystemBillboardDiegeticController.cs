namespace Quenvell.UI;

/// <summary>
/// Names the solar system that the player has come to and lets them enter it. The button is marked if their next goal is there, and then also leads them to it.
/// </summary>
public sealed class SimplifiedSolarSystemBillboardDiegeticController : BillboardDiegetic
{
    /// <summary>Radius of a star with its glow in the view of a sector.</summary>
    private const float StarRadius = 90;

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
    private GameECSViewsManager _views = null!;
    private GuidedWay _way = null!;
    private SystemEdge _edge = null!;

    protected override float Radius => StarRadius;

    public void Init(
        SolarSystemController systems, StarMediator stars, PlanetMediator planets, GameECSViewsManager views, GuidedWay way, SystemEdge edge) =>
        (_systems, _stars, _planets, _views, _way, _edge) = (systems, stars, planets, views, way, edge);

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
        Widget.Alpha = MakesWay() ? 0 : 1;
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        _mark.Active = _way.Goal is { } goal && goal.Place == star.StarPosition;
        _productionNote.Text = star.CurrentStarState switch
        {
            StarStateEnum.Build or StarStateEnum.Life => "It has to burn out first",
            StarStateEnum.Explosion or StarStateEnum.StarCore => "Its core waits for you", // The first stars leave nothing but their core.
            _ => "It needs a planet first",
        };
    }

    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { } star and not { StarType: StructureTypeEnum.StarPopulationIII, CurrentStarState: StarStateEnum.SupernovaRemnant }
            ? _systems.GetDataFromSave(uid)?.Position ?? star.StarPosition
            : null;

    /// <summary>The card stands beside the outermost orbit, and its line ends there, so that neither covers a planet.</summary>
    protected override Box FindThing(ThingsOnScreen things, Vector3 place) =>
        _edge.RadiusFromAfar(UID) is > 0 and var orbits ? things.Standing(place, orbits) : base.FindThing(things, place);

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.UID == UID && Object.Active) Show(UID);
    }

    private void Enter()
    {
        _way.SetOut(_mark.Active);
        SignalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = UID, TilePosition = _views.CurrentTilePosition });
        Hide();
    }
}
