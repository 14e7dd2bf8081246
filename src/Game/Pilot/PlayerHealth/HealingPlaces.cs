namespace Quenvell.Game;

/// <summary>Where the player gets better, for missions that ask for it. Whoever is well has to meet some atoms first.</summary>
internal sealed class HealingPlaces(StructurePlaces buildings, FieldPlaces fields, PlayerHealthManager health)
{
    /// <summary>Null until there is a med pod.</summary>
    public MissionPlace? Find() => buildings.FindBuilding(StructureTypeEnum.HealingStructure) is { } pod
        ? health.IsFullHealth ? fields.FindSource(ResourceTypeEnum.Hydrogen) ?? pod : pod
        : null;
}
