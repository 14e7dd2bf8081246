namespace Quenvell.Game;

/// <summary>Lets the pilot float into the tub of the med pod, where they stay until the player flies on.</summary>
public sealed class MedPodPatient : SceneComponent
{
    private const float SecondsToEnter = 0.7f;

    /// <summary>Position relative to the middle of the med pod on the ground.</summary>
    private static readonly Vector3 Tub = new(0, 7, 0);

    [Service] private readonly HealingStructureCollectSystem _healing = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly PlayerPace _pace = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool _isHealed;
    private float _way;

    protected override void Created() => _signalBus.Subscribe<PlayerHealedSignal>(() => _isHealed = true, Object.Lifetime);

    protected override void Updated()
    {
        _isHealed &= _pace.IsSlow;
        var isWanted = _healing.HasPatient || _isHealed;
        if (!isWanted && _way == 0) return;
        _way = _way.Toward(isWanted ? 1 : 0, _time.Delta / SecondsToEnter);
        Vector3? aside = _way > 0 && _world.FindPlayerPlace() is { } player ? (Object.WorldPosition + Tub - player) * Ease.QuadInOut.At(_way) : null;
        _signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: aside is null, aside));
    }
}
