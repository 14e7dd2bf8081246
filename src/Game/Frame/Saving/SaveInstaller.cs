namespace Quenvell.Game;

public sealed class SaveInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<SaveManagerConfigurationSO>("Saving/SaveManagerConfigurationSO");
        bind.Single<SaveManager>();
        bind.Single<SaveTroubleNotice>();
    }
}
