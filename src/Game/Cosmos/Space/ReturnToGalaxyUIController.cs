/*
 * Switches a button on and off as signals arrive, and on a click asks for the view of the galaxy.
 * Signals that hide it act at once, while those that may bring it back first go through a check of
 * the place and the saved black holes.
 */
namespace Quenvell.UI;

/// <summary>A button that leads from a solar system back to its sector. It appears only there, and only if the sector has a black hole.</summary>
public sealed class ReturnToGalaxyUIController : WidgetComponent<Button>
{
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool IsInSolarSystem => _views.IsInSpace && _space.IsInSystem;

    protected override void Created()
    {
        Widget.Clicked += Return;
        _signalBus.Subscribe<SpaceSignal>(() => Show(false), Object.Lifetime);
        _signalBus.Subscribe<WormholeSignal>(() => Show(false), Object.Lifetime);
        _signalBus.Subscribe<StructureCreationSignal>(OnCreation, Object.Lifetime);
        _signalBus.Subscribe<ChangeStateReturnToGalaxyButtonSignal>(signal => ShowAgain(signal.State), Object.Lifetime);
        // The state is negated: the button hides while it is true, and may return once it is
        // false.
        _signalBus.Subscribe<GameProgressSceneSignal>(signal => ShowAgain(!signal.State), Object.Lifetime);
        _signalBus.Subscribe<ZoomEndSignal>(OnZoomEnd, Object.Lifetime);
        Show(IsInSolarSystem);
    }

    private void Show(bool isShown) => Object.Active = isShown;

    private void OnCreation(StructureCreationSignal signal)
    {
        // The signal itself tells of the black hole, so the saved ones aren't searched.
        if (signal.StructureType == StructureTypeEnum.BlackHole && IsInSolarSystem) Show(true);
    }

    private void ShowAgain(bool isShown)
    {
        // True is only a request, which the check can still turn down.
        if (isShown) OnZoomEnd();
        else Show(false);
    }

    private void OnZoomEnd()
    {
        // A black hole counts only if its parent is the current sector.
        if (!IsInSolarSystem) Show(false);
        else if (_space.GetCurrentGalaxySector() is { } sector && _blackHoles.GetDataFromSave().Exists(hole => hole.ParentUID == sector)) Show(true);
    }

    private void Return()
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.SupernovaRemnantWindow));
        _signalBus.Fire<BackToGalaxyViewSignal>();
    }
}
