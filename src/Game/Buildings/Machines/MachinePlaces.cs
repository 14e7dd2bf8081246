namespace Quenvell.Game;

/// <summary>The machines that make what missions ask for.</summary>
internal sealed class MachinePlaces(BlueprintManager blueprints, StructurePlaces structures)
{
    /// <summary>Null if no machine makes it, or none that stands.</summary>
    public MissionPlace? FindSource(ResourceTypeEnum resource) => blueprints.Blueprints.FirstOrDefault(blueprint => blueprint.MainProduct == resource) is { } recipe
        ? structures.FindBuilding(recipe.IsIsotope ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure)
        : null;
}
