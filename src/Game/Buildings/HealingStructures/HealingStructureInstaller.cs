namespace Quenvell.Game;

public sealed class HealingStructureInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<MedPodPainter>();
        bind.World("HealingStructures/HealingStructure.xml");
    }
}
