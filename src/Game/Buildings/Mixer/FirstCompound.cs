namespace Quenvell.Game;

/// <summary>The mixer comes with its first recipe, so that nobody who has opened all capsules before stands there without one.</summary>
public sealed class FirstCompound(BlueprintMediator blueprints, StructureManager structures, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<StructureBuildSignal>(Learn, lifetime);
        Learn();
    }

    private void Learn()
    {
        if (structures.GetDataFromSave(StructureTypeEnum.MixerStructure) is { IsBuilt: true } && !blueprints.IsBlueprintUnlocked(BlueprintTypeEnum.H2S))
            signalBus.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
    }
}
