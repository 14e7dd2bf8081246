namespace Quenvell.Game;

/// <summary>
/// Shows the funnel of epochs. After the intro the whole funnel is visible for a few seconds and the camera dives into its light; later it shows the current
/// epoch.
/// </summary>
public sealed class GameProgressFunnelController : DrawnComponent
{
    private const float HalfLife = 0.12f;
    private const float SecondsToDive = 2.25f;

    private readonly Camera _camera = new() { IsAlone = true };
    private readonly float[] _filled = new float[FunnelShape.Epochs];
    private GameProgressManager _progress = null!;
    private FunnelPainter _painter = null!;
    private Stage _stage = null!;
    private PlayerHolds _holds = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private Waits _waits = null!;
    private GameTime _time = null!;
    private float _place = FunnelCamera.Whole;
    private double _fullAt = double.NegativeInfinity;

    /// <summary>Seconds after which the visit after the intro ends.</summary>
    public float SkipOnFirstLaunchTimeout { get; set; } = 5;

    /// <summary>Seconds for which the camera stays with an epoch that has just been filled.</summary>
    public float TransitionDelay { get; set; } = 2;

    public void Init(
        GameProgressManager progress, FunnelPainter painter, Stage stage, PlayerHolds holds, SignalBus signalBus, Tweens tweens, Waits waits,
        GameTime time)
    {
        (_progress, _painter, _stage, _holds, _signalBus) = (progress, painter, stage, holds, signalBus);
        (_tweens, _waits, _time) = (tweens, waits, time);
    }

    public override void Draw(Frame frame) => _painter.Draw(frame, _filled, (float)(frame.Time - _fullAt));

    protected override void Created()
    {
        _camera.LayerMask = 1u << Object.Layer;
        for (var i = 0; i < _filled.Length; i++) _filled[i] = GoalOf(i);
        if (!_progress.FirstTimeAccessed) _place = (int)_progress.ShownEpoch;
        FunnelCamera.Place(_camera, _place);
        _signalBus.Subscribe<GameProgressNewLayerUnlockSignal>(() => _waits.Start(MoveOn), Object.Lifetime);
    }

    protected override void Enabled()
    {
        base.Enabled();
        _stage.Add(_camera);
        if (_progress.FirstTimeAccessed) _waits.Start(GoOnToTheGame);
        else _holds.Take(this, PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu, Object.Lifetime);
    }

    protected override void Started()
    {
        if (!_progress.FirstTimeAccessed) _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.FunnelTutorial));
    }

    protected override void Updated()
    {
        for (var i = 0; i < _filled.Length; i++) _filled[i] = _filled[i].Glide(GoalOf(i), _time.Delta / HalfLife);
        FunnelCamera.Place(_camera, _place);
    }

    protected override void Disabled()
    {
        base.Disabled();
        _stage.Remove(_camera);
    }

    protected override void Destroyed()
    {
        _signalBus.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.FunnelTutorial });
        _signalBus.Fire<GameProgressFunnelVisualizationDestroySignal>();
    }

    private float GoalOf(int epoch) => _progress.GetHistory((GameProgressLayerTypeEnum)(epoch + 1));

    private async Task GoOnToTheGame()
    {
        var secondsToLook = SkipOnFirstLaunchTimeout + LoadingScreenController.FadeInSeconds - SecondsToDive;
        await _waits.Seconds(secondsToLook, Object.Lifetime);
        _tweens.Value(_place, FunnelCamera.Light, SecondsToDive, place => _place = place, Object.Lifetime).Eased(Ease.QuadIn);
        _signalBus.PlaySound(AudioClipTypeEnum.BoosterUp);
        await _waits.Seconds(SkipOnFirstLaunchTimeout - secondsToLook, Object.Lifetime);
        _progress.ClearFirstTimeAccessedFlag();
        _signalBus.Fire(new GameProgressSceneSignal { State = false, AfterIntro = true });
    }

    private async Task MoveOn()
    {
        _fullAt = _time.Elapsed;
        await _waits.Seconds(TransitionDelay, Object.Lifetime);
        _tweens.Value(_place, (int)_progress.ShownEpoch, FunnelCamera.SecondsToNext, place => _place = place, Object.Lifetime).Eased(Ease.CubicInOut);
    }
}
