namespace Quenvell.Game;

/// <summary>Lets the player float into the tub while it heals him, and out again when he is well or flies on.</summary>
public sealed class MedPodPatient : SceneComponent
{
    private const float SecondsToEnter = 0.45f;

    /// <summary>Until the next beat, and at the end until he has been glad.</summary>
    private const double SecondsToStay = 0.4, SecondsToRejoice = 1.5;

    /// <summary>From the middle of the pod on the ground.</summary>
    private static readonly Vector3 Tub = new(0, 7, 0);

    private PlayerManager _player = null!;
    private PlayerPace _pace = null!;
    private GameTime _time = null!;
    private SignalBus _signalBus = null!;
    private double _end;
    private float _way;

    public void Init(PlayerManager player, PlayerPace pace, GameTime time, SignalBus signalBus) =>
        (_player, _pace, _time, _signalBus) = (player, pace, time, signalBus);

    protected override void Created() => _signalBus.Subscribe<PlayerHealedSignal>(OnHealed, Object.Lifetime);

    protected override void Updated()
    {
        var step = _time.Delta / SecondsToEnter;
        var way = Math.Clamp(_way + (_time.Elapsed < _end && _pace.IsSlow ? step : -step), 0, 1);
        if (way == 0 && _way == 0) return;
        _way = way;
        var isOut = way == 0 || _player.GetPlayerPosition() is null;
        var aside = isOut ? default : (Object.WorldPosition + Tub - _player.GetPlayerPosition()!.Value) * Ease.QuadInOut.At(way);
        _signalBus.Fire(new ModifyPlayerCharacterMonoMovement(isOut, isOut ? null : aside));
    }

    private void OnHealed(PlayerHealedSignal signal) => _end = _time.Elapsed + (signal.IsWell ? SecondsToRejoice : SecondsToStay);
}
