/*
 * Binds the machine lookup, the services that machines share, and their lessons.
 */
namespace Quenvell.Game;

public sealed class MachineInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<MachineServices>();
        bind.Single<Machines>();
        bind.Single<MachineLessons>();
    }
}
