namespace Quenvell.Game;

/// <summary>Who has just paid for the med pod has nothing left for what he has built it for, so it brings that along.</summary>
internal sealed class FirstDose(PlayerHealthManager health, HealingStructureCollectModel model, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize() => signalBus.Subscribe<StructureBuildSignal>(OnBuild, lifetime);

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureType != StructureTypeEnum.HealingStructure || health.IsFullHealth) return;
        signalBus.Fire(new ResourcesSignal
        {
            ResourceOperationType = ResourceOperationTypeEnum.Add,
            Resources = { [model.ResourceType] = health.CostOf(health.MaxPlayerHealth) },
            IsBoosted = true,
        });
    }
}
