/*
 * Takes a SpaceSignal through two steps: the target view is activated at once, then shown either
 * immediately or when the camera's zoom reports its first quarter or its end. Input is held from
 * the signal until the zoom ends, and a growing black hole holds it for its own fixed time. The
 * fields for the waiting signal, the journey and the growth tie these event handlers together, and
 * leaving the space layer resets all three.
 */
namespace Quenvell.Game;

/// <summary>
/// Switches between the views of space. The view changes while the camera moves, and the player can't steer until the camera has arrived. If they leave space
/// meanwhile, they can steer again at once.
/// </summary>
public sealed class SpaceManager(
    GalaxyController galaxies, GalaxySectorController sectors, SolarSystemController systems, StarMediator stars, GameECSViewsManager views,
    Stage stage, PlayerHolds holds, SignalBus signalBus, Waits waits, Lifetime lifetime)
    : IInitializable
{
    private const double MillisecondsToHideBillboards = 100;
    private const double MillisecondsToGrow = 4000;

    private readonly ISpaceController[] _views = [galaxies, sectors, systems];
    /// <summary>
    /// Announced but not shown yet. A newer signal replaces it, and Show and a change of layer
    /// clear it.
    /// </summary>
    private SpaceSignal? _waiting;
    /// <summary>
    /// Lifetime of the holds on the player, null while there are none.
    /// </summary>
    private Lifetime? _journey;
    /// <summary>
    /// While true, the end of a zoom doesn't give input back. Setting it to false also calls off
    /// what the growth would do after its wait.
    /// </summary>
    private bool _isGrowing;

    public SpaceViewTypeEnum CurrentSpaceViewType { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<BackToGalaxyViewSignal>(OnBackToSector, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(OnChangeLayer, lifetime);
        signalBus.Subscribe<SpaceSignal>(OnSpace, lifetime);
        signalBus.Subscribe<UpgradeBlackHoleSignal>(OnBlackHoleGrows, lifetime);
        signalBus.Subscribe<ZoomInQuarterOfDurationSignal>(ShowNext, lifetime);
        signalBus.Subscribe<ZoomEndSignal>(OnZoomEnd, lifetime);
    }

    public void UpdateView(Vector2Int tilePosition)
    {
        foreach (var view in _views) if (view.IsActive) view.Update(tilePosition);
    }

    private void OnSpace(SpaceSignal signal)
    {
        Announce(signal);
        // Coming from another layer there is no current view, and no hold is taken.
        if (CurrentSpaceViewType != SpaceViewTypeEnum.None) BlockInput();
        if (signal.SetupViewImmediately)
        {
            Show(signal);
            return;
        }

        _waiting = signal;
    }

    /// <summary>
    /// Activates the view before anything is drawn, so its id is known while the camera still
    /// moves.
    /// </summary>
    private void Announce(SpaceSignal signal)
    {
        Find(signal.SpaceViewToShow)?.Activate(signal.GUID);
        signalBus.Fire(new SpaceActivateLayerSignal { SpaceViewToShow = signal.SpaceViewToShow, GUID = signal.GUID });
    }

    private void ShowNext()
    {
        // Both zoom signals lead here. The first to come shows the view and empties the field, so
        // the second does nothing.
        if (_waiting is not { } signal) return;
        stage.Dissolve();
        Show(signal);
    }

    private void OnZoomEnd()
    {
        ShowNext(); // A zoom without a duration hasn't reported its first quarter.
        if (!_isGrowing) UnblockInput();
    }

    private void Show(SpaceSignal signal)
    {
        _waiting = null;
        foreach (var view in _views) view.Hide(); // Also one that was announced, but has never been shown.
        CurrentSpaceViewType = signal.SpaceViewToShow;
        Find(signal.SpaceViewToShow)?.Show(signal.GUID, signal.TilePosition);
    }

    private ISpaceController? Find(SpaceViewTypeEnum type) => Array.Find(_views, view => view.SpaceViewType == type);

    private void OnBackToSector()
    {
        if (sectors.CurrentGalaxySector is { } sector) signalBus.Fire(SignalFor(sector, isImmediate: false));
    }

    /// <summary>
    /// Uses the tile where the player is now, so the sector is set up around the current place.
    /// </summary>
    private SpaceSignal SignalFor(string sector, bool isImmediate) => new()
    {
        SpaceViewToShow = SpaceViewTypeEnum.GalaxySector,
        GUID = sector,
        TilePosition = views.CurrentTilePosition,
        SetupViewImmediately = isImmediate,
    };

    private void OnChangeLayer(ChangeLayerSignal signal)
    {
        if (signal.CurrentLayerType == LayerTypeEnum.Space) return;
        _waiting = null;
        _isGrowing = false;
        if (sectors.IsActive) sectors.Hide();
        if (systems.IsActive) systems.Hide();
        // Has to come before UnblockInput, which picks the input state by it. Left at SolarSystem,
        // it would announce that state outside space.
        CurrentSpaceViewType = SpaceViewTypeEnum.None;
        foreach (var view in _views) view.Reset();
        UnblockInput();
    }

    private void OnBlackHoleGrows(UpgradeBlackHoleSignal upgrade) => waits.Start(async () =>
    {
        _isGrowing = true;
        BlockInput();
        stars.HandleStarsStatesAroundBlackHoleAfterUpgrade(upgrade.UID, upgrade.IsTwoStepUpgrade);
        sectors.HideLabels();
        signalBus.Fire(new ChangeInitialSingularityBillboardState());
        await waits.Milliseconds(MillisecondsToGrow, lifetime);
        // The player left space during the wait, and OnChangeLayer has already given input back.
        if (!_isGrowing) return;
        _isGrowing = false;
        // Announces and shows the same sector anew, so that it is set up with the stars' changed
        // states. This skips OnSpace, since input is already held.
        if (CurrentSpaceViewType == SpaceViewTypeEnum.GalaxySector && sectors.CurrentGalaxySector is { } sector)
        {
            var signal = SignalFor(sector, isImmediate: true);
            Announce(signal);
            Show(signal);
        }

        UnblockInput();
        signalBus.Fire(new ChangeInitialSingularityBillboardState { State = true });
    });

    private void BlockInput()
    {
        // One journey at a time: a zoom that starts during a growth shares its holds instead of
        // stacking new ones.
        if (_journey is not null) return;
        // The local copy keeps the later hold on billboards tied to this journey, even if the
        // field is null or holds another one after the wait.
        var journey = _journey = holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons | PlayerHoldEnum.Camera);
        waits.Start(async () =>
        {
            await waits.Milliseconds(MillisecondsToHideBillboards, journey);
            holds.Take(this, PlayerHoldEnum.Billboards, journey);
        });
    }

    private void UnblockInput()
    {
        // Without a journey no input state is fired, so calling this twice is harmless.
        if (_journey is null) return;
        _journey.End();
        _journey = null;
        var state = CurrentSpaceViewType == SpaceViewTypeEnum.SolarSystem ? InputStateEnum.SolarSystem : InputStateEnum.Default;
        signalBus.Fire(new ChangeInputStateSignal { State = state });
    }
}
