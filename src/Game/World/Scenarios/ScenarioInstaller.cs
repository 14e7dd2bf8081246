namespace Quenvell.Game.ECS;

public sealed class ScenarioInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<ECSManagerSystem>();
        bind.SingleWithInterfaces<RecordsSystem>();
        bind.Single<RecordsComponentData>();
        bind.Single<SubSceneManager>();
    }
}
