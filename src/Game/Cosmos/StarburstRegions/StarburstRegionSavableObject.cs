/*
 * Binds the list of regions to its save file and save key, and makes UID the key by which the base
 * class can tell one region from another.
 */
namespace Quenvell.Game;

/// <summary>All regions, in the order in which they opened.</summary>
public abstract class StarburstRegionSavableObject(SaveManager saveManager)
    : SavableList<StarburstRegionData>(saveManager, SaveFileEnum.StarburstRegions, SaveKeysEnum.StarburstRegionManager)
{
    [SaveField] private List<StarburstRegionData> _starburstRegionDataList = [];

    protected override List<StarburstRegionData> Elements => _starburstRegionDataList;

    protected override string IdOf(StarburstRegionData element) => element.UID;
}
