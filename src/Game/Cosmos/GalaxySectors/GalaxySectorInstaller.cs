/*
 * Registers the sector controller and the settings in which it looks up areas.
 */
namespace Quenvell.Game;

public sealed class GalaxySectorInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<SpaceSO>("GalaxySectors/SpaceSO");
        bind.Single<GalaxySectorController>();
    }
}
