namespace Quenvell.Game;

public sealed class SaveInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<SaveManagerConfigurationSO>("Saving/SaveManagerConfigurationSO");
        bind.SingleWithInterfaces<SaveManager>();
        bind.SingleWithInterfaces<SaveTroubleNotice>();
    }
}
