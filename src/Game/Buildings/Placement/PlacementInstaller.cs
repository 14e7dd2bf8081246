/*
 * Binds the single StructurePlacement, the placement window and the object in the world.
 */
namespace Quenvell.Game;

public sealed class PlacementInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<StructurePlacement>();
        bind.Window("Placement/StructurePlacementWindow.xml");
        bind.World("Placement/StructurePlacement.xml");
    }
}
