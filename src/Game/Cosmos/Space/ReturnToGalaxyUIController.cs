namespace Quenvell.UI;

/// <summary>Leads from a solar system back to its sector, once that has a black hole. It is seen only there.</summary>
public sealed class ReturnToGalaxyUIController : SceneComponent
{
    private SpaceMediator _space = null!;
    private BlackHoleMediator _blackHoles = null!;
    private GameECSViewsManager _views = null!;
    private SignalBus _signalBus = null!;

    private bool IsInSolarSystem => _views.CurrentLayerType == LayerTypeEnum.Space && _space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem;

    public void Init(SpaceMediator space, BlackHoleMediator blackHoles, GameECSViewsManager views, SignalBus signalBus) =>
        (_space, _blackHoles, _views, _signalBus) = (space, blackHoles, views, signalBus);

    protected override void Created()
    {
        ((Button)Object).Clicked += Return;
        _signalBus.Subscribe<SpaceSignal>(() => Show(false), Object.Lifetime);
        _signalBus.Subscribe<WormholeSignal>(() => Show(false), Object.Lifetime);
        _signalBus.Subscribe<StructureCreationSignal>(OnCreation, Object.Lifetime);
        _signalBus.Subscribe<ChangeStateReturnToGalaxyButtonSignal>(signal => Show(signal.State), Object.Lifetime);
        _signalBus.Subscribe<GameProgressSceneSignal>(OnGameProgressScene, Object.Lifetime);
        _signalBus.Subscribe<ZoomEndSignal>(OnZoomEnd, Object.Lifetime);
        Show(IsInSolarSystem);
    }

    private void Show(bool isShown) => Object.Active = isShown;

    private void OnCreation(StructureCreationSignal signal)
    {
        if (signal.StructureType == StructureTypeEnum.BlackHole && IsInSolarSystem) Show(true);
    }

    private void OnGameProgressScene(GameProgressSceneSignal signal)
    {
        if (IsInSolarSystem) Show(!signal.State);
    }

    private void OnZoomEnd()
    {
        if (!IsInSolarSystem) Show(false);
        else if (_space.GetCurrentGalaxySector() is { } sector && _blackHoles.GetDataFromSave().Exists(hole => hole.ParentUID == sector)) Show(true);
    }

    private void Return()
    {
        _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.SupernovaRemnantWindow });
        _signalBus.Fire<BackToGalaxyViewSignal>();
    }
}
