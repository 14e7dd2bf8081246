namespace Quenvell.Game;

/// <summary>Makes the table that the player has chosen.</summary>
public sealed class PhysicsTableController : SceneComponent
{
    private PhysicsTableManager _tables = null!;
    private Templates _templates = null!;

    public void Init(PhysicsTableManager tables, Templates templates) => (_tables, _templates) = (tables, templates);

    protected override void Created()
    {
        if (_tables.GetPhysicsTable != PhysicsTableTypeEnum.None) _templates.Create($"PhysicsTables/{_tables.GetPhysicsTable}.xml", Object);
    }
}
