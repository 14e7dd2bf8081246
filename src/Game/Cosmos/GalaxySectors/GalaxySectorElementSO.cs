namespace Quenvell.Data;

/// <summary>An area of a sector: a black hole and the stars around it.</summary>
public sealed class GalaxySectorElementSO : IConfigurationAsset
{
    public SpawnPointSO BlackHoleSpawnPoint { get; set; } = new();

    public List<SpawnPointSO> SolarSystemSpawnPoints { get; set; } = [];

    /// <summary>Whether the black hole grows in two steps instead of one.</summary>
    public bool IsTwoStepBlackHoleUpgrade { get; set; }

    /// <summary>In this state of its black hole, the region begins to produce.</summary>
    internal BlackHoleStateEnum LastBlackHoleState =>
        IsTwoStepBlackHoleUpgrade ? BlackHoleStateEnum.CentralBlackHole : BlackHoleStateEnum.SupermassiveBlackHole;
}
