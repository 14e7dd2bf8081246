namespace Quenvell.Game;

/// <summary>Finds out where the player can continue to work on a larger universe.</summary>
internal sealed class AreaSupplies(PlayableAreaManager area, SiteSupplies supplies)
{
    public MissionPlace? FindWork() => supplies.FindPurchase(StructureTypeEnum.PlayableAreaStructure, area.NextLevelRequirements);
}
