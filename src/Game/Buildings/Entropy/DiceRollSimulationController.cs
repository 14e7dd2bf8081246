namespace Quenvell.Game;

/// <summary>Plays one of the recorded throws, turned so that it ends on the side asked for, and says how far it is.</summary>
public sealed class DiceRollSimulationController : SceneComponent
{
    /// <summary>So far behind the player the die lies clear above him in the picture, and its number over both.</summary>
    private const float BehindPlayer = 24;

    private DicePainter _painter = null!;
    private Debut _debut = null!;
    private Configurations _configurations = null!;
    private SeededRandom _random = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Waits _waits = null!;
    private ILogger<DiceRollSimulationController> _logger = null!;
    private Lifetime _roll = new();
    private DicePath? _path;
    private int _side;
    private double _startedAt;

    public event Action<DiceRollStateChangeTypeEnum>? DiceRollStateChange;

    /// <summary>The records.</summary>
    public string[] BakedDiceRolls { get; set; } = [];

    /// <summary>So many seconds before the die goes the player gets back what the throw has taken from him.</summary>
    public float DiceRollPreEndingEventTimeOffset { get; set; } = 0.3f;

    /// <summary>The die hits the ground for the first time so many seconds before the end of the record.</summary>
    public float TempSolutionPlayAudioWhenTimeLeft { get; set; } = 3;

    /// <summary>The die lies so many seconds longer than was recorded, or its number could hardly be read.</summary>
    public float SecondsToStay { get; set; } = 6;

    /// <summary>What it takes the die to go.</summary>
    public float DiceReplaceVFXDuration { get; set; } = 0.22f;

    public bool IsRolling => _path is not null;

    /// <summary>The middle of the die, as seen from its place on the ground.</summary>
    public Vector3 Dice => _path?.At(Seconds, default).Translation ?? default;

    /// <summary>Since it came to rest; less than 0 before.</summary>
    public float SecondsAtRest => _path is { } path ? Seconds - path.RestsAt : 0;

    /// <summary>How long it lies before the player gets back what the throw has taken from him.</summary>
    public float SecondsToRead => _path is { } path ? path.Seconds + SecondsToStay - path.RestsAt - DiceRollPreEndingEventTimeOffset : 0;

    private float Seconds => (float)(_time.Elapsed - _startedAt);

    public void Init(
        DicePainter painter, Debut debut, Configurations configurations, SeededRandom random, SignalBus signalBus, GameTime time, Waits waits,
        ILogger<DiceRollSimulationController> logger)
    {
        (_painter, _debut, _configurations, _random) = (painter, debut, configurations, random);
        (_signalBus, _time, _waits, _logger) = (signalBus, time, waits, logger);
    }

    /// <summary>A second throw takes the die from the first one. Without a record it is over at once.</summary>
    public void Roll(int side)
    {
        _roll.End();
        _roll = new Lifetime();
        _side = side;
        DiceRollStateChange?.Invoke(DiceRollStateChangeTypeEnum.DiceRollStarted);
        if (BakedDiceRolls.Length > 0)
        {
            (_path, _startedAt) = (new DicePath(_configurations.Read<BakedDiceRollSO>(_random.Pick(BakedDiceRolls)), side, FindGoal()), _time.Elapsed);
            _waits.Start(() => Replay(_path, _roll));
            return;
        }

        _logger.LogError("Could not load pre-baked roll.");
        End();
    }

    public void Draw(Frame frame, Vector3 place)
    {
        if (_path is not { } path) return;
        var seconds = (float)(frame.Time - _startedAt);
        _painter.DrawThrow(frame, path, place, seconds, _side, Math.Clamp(1 - (seconds - path.Seconds - SecondsToStay) / DiceReplaceVFXDuration, 0, 1));
    }

    /// <summary>Whatever takes the die away, nobody waits for it any longer.</summary>
    protected override void Disabled()
    {
        if (!IsRolling) return;
        _roll.End();
        End();
    }

    /// <summary>It comes to rest in the middle of the picture. The player floats to where he watches it from below.</summary>
    private Vector3? FindGoal() => _debut.MakeWay(Object.WorldPosition, CameraGround.Ahead * -BehindPlayer) is { } player
        ? (player - Object.WorldPosition) with { Y = 0 } + CameraGround.Ahead * BehindPlayer
        : null;

    private async Task Replay(DicePath path, Lifetime roll)
    {
        await _waits.Seconds(path.Seconds - TempSolutionPlayAudioWhenTimeLeft, roll);
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.DiceHitSound });
        await _waits.Seconds(TempSolutionPlayAudioWhenTimeLeft + SecondsToStay - DiceRollPreEndingEventTimeOffset, roll);
        DiceRollStateChange?.Invoke(DiceRollStateChangeTypeEnum.DiceRollPreEndingEvent);
        await _waits.Seconds(DiceRollPreEndingEventTimeOffset + DiceReplaceVFXDuration, roll);
        _path = null;
        DiceRollStateChange?.Invoke(DiceRollStateChangeTypeEnum.ReplaceDiceWithUI);
    }

    private void End()
    {
        _path = null;
        DiceRollStateChange?.Invoke(DiceRollStateChangeTypeEnum.DiceRollPreEndingEvent);
        DiceRollStateChange?.Invoke(DiceRollStateChangeTypeEnum.ReplaceDiceWithUI);
    }
}
