namespace Quenvell.UI;

/// <summary>Names the solar system that the player has come to and lets them enter it.</summary>
public sealed class SimplifiedSolarSystemBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Button _enterButton = null!;
    [Content] private readonly Button _productionButton = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly GameECSViewsManager _views = null!;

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
        _title.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType);
        _productionButton.Interactable = _planets.HasPlanets(UID);
    }

    /// <summary>The first stars leave nothing but their core, so there is no system to enter.</summary>
    protected override Vector3? FindPlace(string uid) => _stars.GetDataFromSave(uid) is { } star
        && star is not { StarType: StructureTypeEnum.StarPopulationIII, CurrentStarState: StarStateEnum.SupernovaRemnant } ? star.StarPosition : null;

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.UID == UID && Object.Active) Show(UID);
    }

    private void Enter()
    {
        SignalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = UID, TilePosition = _views.CurrentTilePosition });
        Hide();
    }
}
