namespace Quenvell.Game;

/// <summary>Creates the table that the player has chosen.</summary>
public sealed class PhysicsTableController : SceneComponent
{
    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly Templates _templates = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        if (_tables.GetPhysicsTable != PhysicsTableTypeEnum.None) _templates.Create($"PhysicsTables/{_tables.GetPhysicsTable}.xml", Object);
    }

    protected override void Destroyed() => _signalBus.Fire<PhysicsTableDestroySignal>();
}
