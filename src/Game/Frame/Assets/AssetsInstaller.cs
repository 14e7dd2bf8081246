/*
 * Binds the two settings assets that AssetsManager looks pictures up in, and AssetsManager itself.
 */
namespace Quenvell.Game;

public sealed class AssetsInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<AssetsSO>("Assets/AssetsSO");
        bind.Settings<ResourceIcons>("Assets/ResourceIcons");
        bind.Single<AssetsManager>();
    }
}
