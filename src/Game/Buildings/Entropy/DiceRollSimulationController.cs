namespace Quenvell.Game;

/// <summary>Plays a random recorded throw that ends on the requested side, and reports its progress.</summary>
public sealed class DiceRollSimulationController : SceneComponent
{
    [Service] private readonly DicePainter _painter = null!;
    [Service] private readonly Configurations _configurations = null!;
    [Service] private readonly SeededRandom _random = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly ILogger<DiceRollSimulationController> _logger = null!;

    private Lifetime _roll = new();
    private DicePath? _path;
    private int _side;
    private double _startedAt;
    private double _disappearsAt = double.NegativeInfinity;
    private Vector3 _last;

    public event Action<DiceRollStateChangeTypeEnum>? DiceRollStateChange;

    /// <summary>Content keys of the recordings.</summary>
    public string[] BakedDiceRolls { get; set; } = [];

    /// <summary>The player regains control this many seconds before the die disappears.</summary>
    public float DiceRollPreEndingEventTimeOffset { get; set; } = 1.7f;

    /// <summary>Seconds from the first hit on the ground to the end of the recording. The sound is played at the hit.</summary>
    public float TempSolutionPlayAudioWhenTimeLeft { get; set; } = 4;

    /// <summary>Seconds that the die takes to disappear.</summary>
    public float DiceReplaceVFXDuration { get; set; } = 0.22f;

    public bool IsRolling => _path is not null;

    /// <summary>Middle of the die, relative to its place on the ground.</summary>
    public Vector3 Dice => _path?.At(Seconds, default).Translation ?? default;

    /// <summary>Seconds since the die came to rest. Negative before that.</summary>
    public float SecondsAtRest => _path is { } path ? Seconds - path.RestsAt : 0;

    private float Seconds => (float)(_time.Elapsed - _startedAt);

    /// <summary>A new throw replaces a running one. Without recordings, the throw ends at once.</summary>
    public void Roll(int side)
    {
        _roll.End();
        _roll = new Lifetime();
        _side = side;
        DiceRollStateChange?.Invoke(DiceRollStateChangeTypeEnum.DiceRollStarted);
        if (BakedDiceRolls.Length > 0)
        {
            _path = new DicePath(_configurations.Read<BakedDiceRollSO>(_random.Pick(BakedDiceRolls)), side);
            _startedAt = _time.Elapsed;
            _waits.Start(() => Replay(_path, _roll));
            return;
        }

        _logger.LogError("Could not load pre-baked roll.");
        End();
    }

    public void Draw(Frame frame, Vector3 place)
    {
        _painter.DrawSparks(frame, place + _last, (float)(frame.Time - _disappearsAt), strength: 1);
        if (_path is not { } path) return;
        var seconds = (float)(frame.Time - _startedAt);
        _painter.DrawThrow(frame, path, place, seconds, _side, Math.Clamp(1 - (seconds - path.Seconds) / DiceReplaceVFXDuration, 0, 1));
    }

    /// <summary>Reports the end of a running throw, since others wait for it.</summary>
    protected override void Disabled()
    {
        if (!IsRolling) return;
        _roll.End();
        End();
    }

    private async Task Replay(DicePath path, Lifetime roll)
    {
        await _waits.Seconds(path.Seconds - TempSolutionPlayAudioWhenTimeLeft, roll);
        _signalBus.PlaySound(AudioClipTypeEnum.DiceHitSound);
        await _waits.Seconds(TempSolutionPlayAudioWhenTimeLeft - DiceRollPreEndingEventTimeOffset, roll);
        DiceRollStateChange?.Invoke(DiceRollStateChangeTypeEnum.DiceRollPreEndingEvent);
        await _waits.Seconds(DiceRollPreEndingEventTimeOffset, roll);
        (_disappearsAt, _last) = (_time.Elapsed, Dice);
        await _waits.Seconds(DiceReplaceVFXDuration, roll);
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
