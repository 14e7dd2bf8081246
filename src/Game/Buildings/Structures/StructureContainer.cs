namespace Quenvell.Data;

/// <summary>The state of a structure as the world needs it. The resources are those of the saved record, not a copy.</summary>
public readonly record struct StructureContainer(StructureTypeEnum StructureType, Dictionary<ResourceTypeEnum, int> Resources, bool IsStructureBuilt);
