namespace Quenvell.Game;

/// <summary>Gives a hurt player the resources for their first healing when they build the med pod, since they have just spent theirs on it.</summary>
public sealed class FirstDose(PlayerHealthManager health, HealingStructureCollectModel model, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private bool _isGiven;

    public void Initialize() => signalBus.Subscribe<StructureBuildSignal>(OnBuild, lifetime);

    /// <summary>Returns whether the healing that the player pays for now is the one that they were given.</summary>
    internal bool Use()
    {
        var wasGiven = _isGiven;
        _isGiven = false;
        return wasGiven;
    }

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureType != StructureTypeEnum.HealingStructure || !health.IsDead || !health.IsFullHealth) return;
        var dose = new Dictionary<ResourceTypeEnum, int> { [model.ResourceType] = health.CostOf(health.MaxPlayerHealth) };
        signalBus.Fire(ResourcesSignal.AddExactly(dose));
        _isGiven = true;
    }
}
