namespace Quenvell.UI;

/// <summary>Marks the button while a find in any collection table waits to be claimed.</summary>
public sealed class PhysicsUIButtonController : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    private PhysicsTableManager _tables = null!;
    private SignalBus _signalBus = null!;

    public void Init(PhysicsTableManager tables, SignalBus signalBus) => (_tables, _signalBus) = (tables, signalBus);

    protected override void Enabled()
    {
        _signalBus.Subscribe<UnlockBosonSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<UnlockIsotopeSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<UnlockResourceSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimBosonRewardsSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimIsotopeRewardsSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimResourceRewardsSignal>(CheckState, WhileEnabled);
        CheckState();
    }

    private void CheckState() => _mark.Active =
        _tables.HasClaims(PhysicsTableTypeEnum.BosonTable) || _tables.HasClaims(PhysicsTableTypeEnum.MendeleevTable)
        || _tables.HasClaims(PhysicsTableTypeEnum.IsotopeTable);
}
