namespace Quenvell.UI;

/// <summary>A button that leads from a solar system back to its sector. It appears only there, and only if the sector has a black hole.</summary>
public sealed class ReturnToGalaxyUIController : WidgetComponent<Button>
{
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly WayToSector _way = null!;
    [Service] private readonly WayButtons _buttons = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool IsInSolarSystem => _views.IsInSpace && _space.IsInSystem;

    protected override void Created()
    {
        Widget.Clicked += _way.Take;
        Object.Get<WayLight>()!.LeadsTo = static goal => goal is { Leave: not null, NextLayer: null };
        _buttons.Add(Widget);
        _signalBus.Subscribe<SpaceSignal>(() => Show(false), Object.Lifetime);
        _signalBus.Subscribe<WormholeSignal>(() => Show(false), Object.Lifetime);
        _signalBus.Subscribe<StructureCreationSignal>(OnCreation, Object.Lifetime);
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
        if (signal.State) Show(false);
        else OnZoomEnd();
    }

    private void OnZoomEnd()
    {
        if (!IsInSolarSystem) Show(false);
        else if (_way.IsOpen) Show(true);
    }
}
