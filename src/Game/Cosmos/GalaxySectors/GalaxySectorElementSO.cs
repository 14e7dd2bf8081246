namespace Quenvell.Data;

/// <summary>An area of a galaxy sector.</summary>
public sealed class GalaxySectorElementSO : IConfigurationAsset
{
    /// <summary>Where its black hole stands.</summary>
    public SpawnPointSO BlackHoleSpawnPoint { get; set; } = new();

    /// <summary>Where its star sites stand.</summary>
    public List<SpawnPointSO> SolarSystemSpawnPoints { get; set; } = [];

    /// <summary>Its black hole grows in two steps.</summary>
    public bool IsTwoStepBlackHoleUpgrade { get; set; }

    /// <summary>With it the region begins to produce.</summary>
    internal BlackHoleStateEnum LastBlackHoleState =>
        IsTwoStepBlackHoleUpgrade ? BlackHoleStateEnum.CentralBlackHole : BlackHoleStateEnum.SupermassiveBlackHole;
}
