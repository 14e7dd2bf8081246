namespace Quenvell.Game;

/// <summary>Creates the table that the player has chosen.</summary>
public sealed class PhysicsTableController : SceneComponent
{
    private PhysicsTableManager _tables = null!;
    private Templates _templates = null!;
    private SignalBus _signalBus = null!;

    public void Init(PhysicsTableManager tables, Templates templates, SignalBus signalBus) =>
        (_tables, _templates, _signalBus) = (tables, templates, signalBus);

    protected override void Created()
    {
        if (_tables.GetPhysicsTable != PhysicsTableTypeEnum.None) _templates.Create($"PhysicsTables/{_tables.GetPhysicsTable}.xml", Object);
    }

    protected override void Destroyed() => _signalBus.Fire<PhysicsTableDestroySignal>();
}
