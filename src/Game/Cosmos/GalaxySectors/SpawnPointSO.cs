/*
 * A position for the black hole or a solar system of an area.
 */
namespace Quenvell.Data;

public sealed class SpawnPointSO : IConfigurationAsset
{
    public Vector3 SpawnPoint { get; set; }
}
