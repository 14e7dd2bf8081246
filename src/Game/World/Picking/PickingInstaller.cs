/*
 * Registers the click adapter and the picking system its scenarios name.
 */
namespace Quenvell.Game;

public sealed class PickingInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<InputAdapter>();
        bind.Single<InputPickerSystem>();
    }
}
