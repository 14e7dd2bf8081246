/*
 * Starts one waiting task when created, which fires the note as soon as the player is free to go
 * and still wounded. Init must come before Created, which already uses the services it stores.
 */
namespace Quenvell.UI;

/// <summary>Tells who comes back wounded where he is healed, unless the report of his absence does. Stands beside his health, once after each start.</summary>
public sealed class WoundNote : SceneComponent
{
    private const double SecondsToLook = 2;

    private PlayerHealthManager _health = null!;
    private StructureManager _structures = null!;
    private PlayerFreedom _freedom = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private bool _isTold;

    public void Init(PlayerHealthManager health, StructureManager structures, PlayerFreedom freedom, SignalBus signalBus, Waits waits) =>
        (_health, _structures, _freedom, _signalBus, _waits) = (health, structures, freedom, signalBus, waits);

    protected override void Created()
    {
        _signalBus.Subscribe<OpenOfflineRewardsWindowSignal>(() => _isTold = true, Object.Lifetime);
        _waits.Start(Tell);
    }

    private async Task Tell()
    {
        if (!_structures.IsStructureBuilt(StructureTypeEnum.HealingStructure)) return;
        // The player can lose the freedom during the pause, for example after one second. Then
        // both waits start over, so the note appears only to a player who is free at that moment.
        do
        {
            await _waits.Until(() => _freedom.CanGo, Object.Lifetime);
            await _waits.Seconds(SecondsToLook, Object.Lifetime);
        }
        while (!_freedom.CanGo);
        // Checked after the waits, so a healing or an offline report in the meantime still cancels
        // the note.
        if (_isTold || !_health.IsWounded) return;
        _signalBus.Fire(new RefusalSignal("Wounds stay. The med pod among the atoms heals them.", (Widget)Object));
    }
}
