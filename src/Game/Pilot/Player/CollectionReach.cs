namespace Quenvell.Game;

/// <summary>The distance up to which the player collects particles, which is also the radius of the ring around the pilot.</summary>
public sealed class CollectionReach(UpgradesManager upgrades, SpaceMediator space)
{
    /// <summary>Factors in a solar system and over a sector. The camera is farther away there, and the ring would be tiny.</summary>
    private const float InSolarSystem = 1, OverSector = 1;

    public float Radius =>
        upgrades.GetUpgradeValue(UpgradeTypeEnum.CollectRadius) * (space.IsInSystem ? InSolarSystem : space.IsOverSector ? OverSector : 1);
}
