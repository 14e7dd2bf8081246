namespace Quenvell.Game;

/// <summary>Where the player gets on with a larger universe.</summary>
internal sealed class AreaSupplies(PlayableAreaManager area, SiteSupplies supplies)
{
    public MissionPlace? FindWork() => supplies.FindPurchase(StructureTypeEnum.PlayableAreaStructure, area.NextLevelRequirements);
}
