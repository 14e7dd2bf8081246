/*
 * Fires one note when a wound lasts. OnHealth keeps the time of the last loss, which IsDue
 * compares with the clock. Tell is started once in Created, waits on IsDue and ends after firing.
 */
namespace Quenvell.UI;

/// <summary>Tells players where they can heal if they haven't done so for a while after losing health. Appears once until the game is closed.</summary>
public sealed class HealingNote : SceneComponent
{
    private const double SecondsToLook = 2, SecondsToHeal = 20;

    [Content] private readonly Button _healthBar = null!;

    [Service] private readonly PlayerHealthManager _health = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    /// <summary>
    /// Infinity means that no wound is pending, because no elapsed time exceeds it.
    /// </summary>
    private double _hurtAt = double.PositiveInfinity;

    private bool IsDue => _time.Elapsed > _hurtAt + SecondsToHeal && _health.IsWounded && _freedom.CanGo
        && _structures.IsStructureBuilt(StructureTypeEnum.HealingStructure);

    protected override void Created()
    {
        _signalBus.Subscribe<ChangePlayerHealthSignal>(OnHealth, Object.Lifetime);
        _waits.Start(Tell);
    }

    /// <summary>
    /// Each loss restarts the 20 seconds, and any other change, even a partial gain, cancels them.
    /// </summary>
    private void OnHealth(ChangePlayerHealthSignal signal) => _hurtAt = signal.HealthValue < 0 ? _time.Elapsed : double.PositiveInfinity;

    private async Task Tell()
    {
        // A new wound or lost freedom during the 2 seconds makes IsDue false again, and the wait
        // starts over.
        do
        {
            await _waits.Until(() => IsDue, Object.Lifetime);
            await _waits.Seconds(SecondsToLook, Object.Lifetime);
        }
        while (!IsDue);
        _signalBus.Fire(new NoteSignal("Wounds stay. The med pod among the atoms heals them.", _healthBar, IsNews: true));
    }
}
