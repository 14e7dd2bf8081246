namespace Quenvell.Data;

/// <summary>A star site as the world needs it. The resources are those delivered so far.</summary>
public sealed class SimplifiedSolarSystemContainer
{
    public string UID = "";

    public StructureTypeEnum StructureType;

    public SolarSystemTypeEnum SolarSystemType;

    public Vector3 WorldPosition;

    public Dictionary<ResourceTypeEnum, int> Resources = [];
}
