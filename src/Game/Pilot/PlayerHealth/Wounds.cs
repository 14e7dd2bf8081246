namespace Quenvell.Game;

/// <summary>Reminds returning players of low health and leads them to the med pod.</summary>
public sealed class Wounds(PlayerHealthManager health, HealingStructureCollectModel pods, StructureManager structures)
{
    /// <summary>Returns null if the player is healthy or has no med pod.</summary>
    public Promise? Find() => health.IsWounded && structures.IsStructureBuilt(StructureTypeEnum.HealingStructure)
        ? new Promise(
            PromiseKindEnum.Wound, $"{health.CurrentPlayerHealth} of {health.MaxPlayerHealth} health",
            $"The med pod heals you for {ResourceTexts.Tell(pods.ResourceType, health.CostOf(health.MaxPlayerHealth))}")
        {
            Building = StructureTypeEnum.HealingStructure,
        }
        : null;
}
