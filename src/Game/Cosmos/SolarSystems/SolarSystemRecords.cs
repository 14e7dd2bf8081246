/*
 * Holds what the save keeps of one solar system, looked up by its star's id.
 */
namespace Quenvell.Data;

public sealed class SolarSystemData
{
    /// <summary>Same id as the star.</summary>
    public string UID = "";

    public string ParentUID = "";

    public string? BlackHoleUID;

    public SolarSystemTypeEnum Type;

    public Vector3 Position;
}
