/*
 * Registers the galaxy controller, which keeps the galaxy and its centre.
 */
namespace Quenvell.Game;

public sealed class GalaxyInstaller : IBindsInstaller
{
    public void Binds(Bindings bind) => bind.Single<GalaxyController>();
}
