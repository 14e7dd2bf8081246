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

    private PlayerFreedom _freedom = null!;
    private GameManager _game = null!;
    private GameECSViewsManager _views = null!;
    private Limelight _limelight = null!;
    private PlayerHolds _holds = null!;
    private WavePainter _waves = null!;
    private Material _glow = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private GameTime _time = null!;
    private double _begin = double.NegativeInfinity;
    private bool _isSeen;

    private bool IsDue => _game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFirstLightDue);

    public void Init(
        PlayerFreedom freedom, GameManager game, GameECSViewsManager views, Limelight limelight, PlayerHolds holds, WavePainter waves, RenderAssets assets,
        SignalBus signalBus, Waits waits, GameTime time)
    {
        (_freedom, _game, _views) = (freedom, game, views);
        (_limelight, _holds, _waves) = (limelight, holds, waves);
        _glow = assets.Material("Particles/Glow");
        (_signalBus, _waits, _time) = (signalBus, waits, time);
    }

    public override void Draw(Frame frame)
    {
        var seconds = (float)Math.Min(frame.Time - _begin, SecondsToSee);
        if (seconds >= SecondsToSee) return;
        frame.Add(_glow, Instance.Sprite(new Vector3(0, 4, 0), FlashRadius * (0.5f + seconds), Flash, 1.5f * MathF.Exp(-5.5f * seconds)));
        for (var i = 0; i < Waves.Length; i++)
            _waves.Draw(frame, new Vector3(0, 0.3f, 0), Emergence.Radius, Waves[i], 0.7f, (seconds - i * SecondsBetweenWaves) / Emergence.Seconds);
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<TutorialCompletionSignal>(OnLessonDone, Object.Lifetime);
        _signalBus.Subscribe<ChangeInputMapSignal>(signal => _isSeen = signal.InputMap == InputMapEnum.Game, Object.Lifetime);
    }

    protected override void Updated()
    {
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
