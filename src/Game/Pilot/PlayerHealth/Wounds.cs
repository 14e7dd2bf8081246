namespace Quenvell.Game;

/// <summary>Tells who comes back wounded how much health he has left, and leads to the med pod.</summary>
public sealed class Wounds(PlayerHealthManager health, StructureManager structures)
{
    /// <summary>Null for who is well, or has no med pod yet.</summary>
    public Promise? Find() => health.IsWounded && structures.IsStructureBuilt(StructureTypeEnum.HealingStructure)
        ? new Promise(PromiseKindEnum.Wound, $"{health.CurrentPlayerHealth} of {health.MaxPlayerHealth} health", "Wounds stay. The med pod heals them")
        {
            Building = StructureTypeEnum.HealingStructure,
        }
        : null;
}
