/*
 * Draws the funnel through its own camera and keeps three animated values: the fill of each epoch,
 * the brightness of the stars and the place of the camera. Created sets them from the saved
 * progress; Updated then moves fills and stars toward the current progress, while tweens move the
 * place. The signal for a new epoch starts MoveTo. On the visit after the intro, Enabled starts
 * GoOnToTheGame, which ends by asking for the scene to close.
 */
namespace Quenvell.Game;

/// <summary>
/// Shows the funnel of epochs. After the intro the whole funnel is visible for a few seconds and the camera dives into its light; later it shows the current
/// epoch.
/// </summary>
public sealed class GameProgressFunnelController : DrawnComponent
{
    private const float HalfLife = 0.12f;

    /// <summary>Seconds in which the first stars light up.</summary>
    private const float SecondsToLightUp = 2.4f;

    private const float SecondsToDive = 2.25f;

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
    private float _stars;
    /// <summary>
    /// Negative infinity makes the time since the last filling infinite, so that no epoch counts as
    /// just filled.
    /// </summary>
    private double _fullAt = double.NegativeInfinity;

    /// <summary>Seconds after which the visit after the intro ends.</summary>
    public float SkipOnFirstLaunchTimeout { get; set; } = 5;

    /// <summary>Seconds for which the camera stays with an epoch that has just been filled.</summary>
    public float TransitionDelay { get; set; } = 2;

    private bool AreStarsLit => _progress.GetProgressPercentByLayer(GameProgressLayerTypeEnum.DarkAges) >= 1;

    public override void Draw(Frame frame) => _painter.Draw(frame, _filled, _stars, (float)(frame.Time - _fullAt));

    protected override void Created()
    {
        _camera.LayerMask = 1u << Object.Layer;
        // Starting at the goals keeps fills and stars from animating on opening; only progress
        // made during the visit is animated.
        for (var i = 0; i < _filled.Length; i++) _filled[i] = GoalOf(i);
        if (AreStarsLit) _stars = 1;
        if (!_progress.FirstTimeAccessed) _place = (int)_progress.CurrentGameProgressLayer;
        FunnelCamera.Place(_camera, _place);
        _signalBus.Subscribe<GameProgressNewLayerUnlockSignal>(signal => _waits.Start(() => MoveTo(signal.GameProgressLayerType)), Object.Lifetime);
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
        if (AreStarsLit) _stars = _stars.Toward(1, _time.Delta / SecondsToLightUp);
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

    /// <summary>
    /// The array counts from 0 and the enum from 1, so index 0 reads Quark.
    /// </summary>
    private float GoalOf(int epoch) => _progress.GetProgressPercentByLayer((GameProgressLayerTypeEnum)(epoch + 1));

    private async Task GoOnToTheGame()
    {
        // The dive outlasts the visit by the length of the fade. If the fade took 0.5 seconds, the
        // dive would start after 3.25, the close would be requested at 5 and the dive would end at
        // 5.5.
        var secondsToLook = SkipOnFirstLaunchTimeout + LoadingScreenController.FadeInSeconds - SecondsToDive;
        await _waits.Seconds(secondsToLook, Object.Lifetime);
        _tweens.Value(_place, FunnelCamera.Light, SecondsToDive, place => _place = place, Object.Lifetime).Eased(Ease.QuadIn);
        await _waits.Seconds(SkipOnFirstLaunchTimeout - secondsToLook, Object.Lifetime);
        // Cleared before the signal, so that the next visit begins at the current epoch and not
        // with the whole funnel.
        _progress.ClearFirstTimeAccessedFlag();
        _signalBus.Fire(new GameProgressSceneSignal { State = false, AfterIntro = true });
    }

    private async Task MoveTo(GameProgressLayerTypeEnum epoch)
    {
        // Draw passes the time since this moment to the painter, while the camera waits and then
        // leaves from wherever _place is by then.
        _fullAt = _time.Elapsed;
        await _waits.Seconds(TransitionDelay, Object.Lifetime);
        _tweens.Value(_place, (int)epoch, FunnelCamera.SecondsToNext, place => _place = place, Object.Lifetime).Eased(Ease.CubicInOut);
    }
}
