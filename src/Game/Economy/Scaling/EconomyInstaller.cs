/*
 * Binds the configured growth equations and the two classes through which prices and rewards are
 * scaled.
 */
namespace Quenvell.Game;

public sealed class EconomyInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<EconomyEquationsSO>("Scaling/EconomyEquationsSO");
        bind.Single<EconomyMediator>();
        bind.Single<EconomyManager>();
    }
}
