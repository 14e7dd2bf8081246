namespace Quenvell.Game;

/// <summary>Gives a hurt player the resources for their first healing when they build the med pod, since they have just spent theirs on it.</summary>
internal sealed class FirstDose(PlayerHealthManager health, HealingStructureCollectModel model, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize() => signalBus.Subscribe<StructureBuildSignal>(OnBuild, lifetime);

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureType != StructureTypeEnum.HealingStructure || health.IsFullHealth) return;
        var dose = new Dictionary<ResourceTypeEnum, int> { [model.ResourceType] = health.CostOf(health.MaxPlayerHealth) };
        signalBus.Fire(ResourcesSignal.AddExactly(dose));
    }
}
