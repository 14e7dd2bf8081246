/*
 * Builds the chosen table under its own object at creation. The enum member's name is the
 * template's file name, and None builds nothing.
 */
namespace Quenvell.Game;

/// <summary>Creates the table that the player has chosen.</summary>
public sealed class PhysicsTableController : SceneComponent
{
    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly Templates _templates = null!;

    protected override void Created()
    {
        if (_tables.GetPhysicsTable != PhysicsTableTypeEnum.None) _templates.Create($"PhysicsTables/{_tables.GetPhysicsTable}.xml", Object);
    }
}
