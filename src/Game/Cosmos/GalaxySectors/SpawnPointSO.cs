namespace Quenvell.Data;

/// <summary>A place in the world.</summary>
public sealed class SpawnPointSO : IConfigurationAsset
{
    /// <summary>Where it is.</summary>
    public Vector3 SpawnPoint { get; set; }
}
