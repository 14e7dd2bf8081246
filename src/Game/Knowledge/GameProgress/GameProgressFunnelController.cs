namespace Quenvell.Game;

/// <summary>
/// Shows the funnel of epochs. After the intro the whole funnel is visible for a few seconds and the camera dives into its light; later it shows the current
/// epoch.
/// </summary>
public sealed class GameProgressFunnelController : DrawnComponent
{
    private const float HalfLife = 0.12f;

    /// <summary>Seconds in which the light of a completed epoch rises to its upper edge. Then what the epoch brings lights up.</summary>
    private const float SecondsToRise = 1.2f;

    /// <summary>Seconds in which the next epoch lights up as a promise, and in which the first stars do.</summary>
    private const float SecondsToLightUp = 2.4f;

    /// <summary>How far the camera moves back to see it, in epochs.</summary>
    private const float WideView = 1.7f;

    private const float SecondsToDive = 2.25f;

    /// <summary>The player pours several times within this time while they hold the button.</summary>
    private const double SecondsOfPour = 0.5;

    /// <summary>Seconds in which the light of a nearly full epoch fades when the player stops pouring.</summary>
    private const float SecondsToFade = 1;

    /// <summary>How far the camera moves towards that light, in epochs.</summary>
    private const float CloseView = 0.3f;

    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly FunnelPainter _painter = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly Camera _camera = new() { IsAlone = true };
    private readonly float[] _filled = new float[FunnelShape.Epochs];
    private float _place = FunnelCamera.Whole;
    private float _promise;
    private float _stars;
    private float _glow;
    private float _history;
    private double _pouredAt = double.NegativeInfinity;
    private double _fullAt = double.NegativeInfinity;

    /// <summary>Seconds after which the visit after the intro ends.</summary>
    public float SkipOnFirstLaunchTimeout { get; set; } = 5;

    /// <summary>Seconds for which the camera stays with an epoch that has just been filled.</summary>
    public float TransitionDelay { get; set; } = 4.4f;

    private bool AreStarsLit => _progress.GetHistory(GameProgressLayerTypeEnum.DarkAges) >= 1;

    public override void Draw(Frame frame) => _painter.Draw(frame, _filled, _stars, _glow, (float)(frame.Time - _fullAt));

    protected override void Created()
    {
        _camera.LayerMask = 1u << Object.Layer;
        for (var i = 0; i < _filled.Length; i++) _filled[i] = GoalOf(i);
        _history = _filled.Sum();
        if (AreStarsLit) _stars = 1;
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
        var sinceFull = _time.Elapsed - _fullAt;
        var step = _time.Delta / SecondsToLightUp;
        _promise = _promise.Toward(sinceFull > SecondsToRise && sinceFull < TransitionDelay ? 1 : 0, step);
        if (_promise > 0) _filled[(int)_progress.CurrentGameProgressLayer - 1] = Ease.Smooth.At(_promise);
        if (AreStarsLit && sinceFull > SecondsToRise) _stars = _stars.Toward(1, step);
        Glow();
        FunnelCamera.Place(_camera, _place - CloseView * _glow);
    }

    /// <summary>While the player pours, the epoch shines. The fuller it is, the brighter.</summary>
    private void Glow()
    {
        var history = 0f;
        for (var i = 0; i < _filled.Length; i++) history += GoalOf(i);
        if (history > _history) _pouredAt = _time.Elapsed;
        _history = history;
        _glow = _glow.Toward(_time.Elapsed < _pouredAt + SecondsOfPour ? history % 1 : 0, _time.Delta / SecondsToFade);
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
        await _waits.Seconds(SkipOnFirstLaunchTimeout - secondsToLook, Object.Lifetime);
        _progress.ClearFirstTimeAccessedFlag();
        _signalBus.Fire(new GameProgressSceneSignal { State = false, AfterIntro = true });
    }

    private async Task MoveOn()
    {
        _fullAt = _time.Elapsed;
        _tweens.Value(_place, _place + WideView, TransitionDelay, place => _place = place, Object.Lifetime).Eased(Ease.CubicInOut);
        await _waits.Seconds(TransitionDelay, Object.Lifetime);
        _tweens.Value(_place, (int)_progress.ShownEpoch, FunnelCamera.SecondsToNext, place => _place = place, Object.Lifetime).Eased(Ease.CubicInOut);
    }
}
