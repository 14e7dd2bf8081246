/*
 * Registers single instances of the ECS manager, the records system with its data, and
 * SubSceneManager, which takes that manager.
 */
namespace Quenvell.Game.ECS;

public sealed class ScenarioInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<ECSManagerSystem>();
        bind.Single<RecordsSystem>();
        bind.Single<RecordsComponentData>();
        bind.Single<SubSceneManager>();
    }
}
