/*
 * Sets the button's mark anew whenever a boson, isotope or resource is unlocked or its rewards are
 * claimed. The signals serve as triggers, while the state itself comes from asking the table
 * manager about all three tables.
 */
namespace Quenvell.UI;

/// <summary>Marks the button while a find in any collection table waits to be claimed.</summary>
public sealed class PhysicsUIButtonController : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<UnlockBosonSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<UnlockIsotopeSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<UnlockResourceSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimBosonRewardsSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimIsotopeRewardsSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimResourceRewardsSignal>(CheckState, WhileEnabled);
        // Signals sent while the component was disabled went unheard, so the mark is brought up to
        // date here.
        CheckState();
    }

    private void CheckState() => _mark.Active =
        _tables.HasClaims(PhysicsTableTypeEnum.BosonTable) || _tables.HasClaims(PhysicsTableTypeEnum.MendeleevTable)
        || _tables.HasClaims(PhysicsTableTypeEnum.IsotopeTable);
}
