/*
 * Plays the burst of light once it is due. SwitchOn starts it from two places: at the end of the
 * welcome lesson, or from Updated when the saved flag is still set and the player can see the game
 * and move. It records the start in _begin, from which Draw derives the whole picture, and keeps
 * the rest hidden for 3.5 seconds.
 */
namespace Quenvell.Game;

/// <summary>
/// Ends the first lesson: light bursts out of the singularity, and the universe appears behind it. Everything else is hidden meanwhile. If the player closes
/// the game before, this follows when they return.
/// </summary>
public sealed class FirstLight : DrawnComponent
{
    private const double SecondsToSee = 3.5;
    private const float FlashRadius = 70;
    private const float SecondsBetweenWaves = 0.16f;

    private static readonly Vector3 Flash = new(1.2f, 0.85f, 1.5f);
    private static readonly Vector3[] Waves = [new(0.8f, 0.55f, 1.1f), new(0.1f, 0.5f, 1.1f), new(0.8f, 0.15f, 0.7f)];

    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly GameManager _game = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly Limelight _limelight = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly WavePainter _waves = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private Material _glow = null!;
    /// <summary>
    /// Until the burst starts, the time since then is infinite, so Draw stops at its first check.
    /// </summary>
    private double _begin = double.NegativeInfinity;
    private bool _isSeen;

    private bool IsDue => _game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFirstLightDue);

    public override void Draw(Frame frame)
    {
        var seconds = (float)Math.Min(frame.Time - _begin, SecondsToSee);
        if (seconds >= SecondsToSee) return;
        // The sprite starts at size 35 and grows by 70 per second, while its last factor falls
        // from 1.5 to about 0.1 within half a second.
        frame.Add(_glow, Instance.Sprite(new Vector3(0, 4, 0), FlashRadius * (0.5f + seconds), Flash, 1.5f * MathF.Exp(-5.5f * seconds)));
        // The waves start at 0, 0.16 and 0.32 seconds. Before its start, a wave is given a
        // negative progress.
        for (var i = 0; i < Waves.Length; i++)
            _waves.Draw(frame, new Vector3(0, 0.3f, 0), Emergence.Radius, Waves[i], 0.7f, (seconds - i * SecondsBetweenWaves) / Emergence.Seconds);
    }

    protected override void Created()
    {
        base.Created();
        _glow = _assets.Material("Particles/Glow");
        _signalBus.Subscribe<TutorialCompletionSignal>(OnLessonDone, Object.Lifetime);
        _signalBus.Subscribe<ChangeInputMapSignal>(signal => _isSeen = signal.InputMap == InputMapEnum.Game, Object.Lifetime);
    }

    protected override void Updated()
    {
        // SwitchOn clears the flag before its first wait, so later updates don't start the burst
        // again.
        if (!_isSeen || !IsDue || !_freedom.CanGo) return;
        _waits.Start(SwitchOn);
        _signalBus.Fire(GameECSViewSignal.For(_views.CurrentLayerType));
    }

    private void OnLessonDone(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.WelcomeTutorial) _waits.Start(SwitchOn);
    }

    private async Task SwitchOn()
    {
        // The limelight and the hold are both tied to this lifetime, so ending it after the wait
        // releases them together.
        var moment = Object.Lifetime.Part();
        _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFirstLightDue, false);
        _begin = _time.Elapsed;
        _limelight.Take(moment);
        _holds.Take(this, PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels, moment);
        _signalBus.PlaySound(AudioClipTypeEnum.ExplosionSound);
        await _waits.Seconds(SecondsToSee, moment);
        moment.End();
    }
}
