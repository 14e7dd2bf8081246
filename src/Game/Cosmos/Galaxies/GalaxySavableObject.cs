/*
 * Keeps the saved list of galaxies and identifies each by its UID, while GalaxyController adds the
 * first one if the list is empty.
 */
namespace Quenvell.Game;

/// <summary>The galaxies, of which there is only one.</summary>
public abstract class GalaxySavableObject(SaveManager saveManager) : SavableList<GalaxyData>(saveManager, SaveFileEnum.Space, SaveKeysEnum.GalaxyController)
{
    [SaveField] private List<GalaxyData> _galaxyDataList = [];

    protected override List<GalaxyData> Elements => _galaxyDataList;

    protected override string IdOf(GalaxyData element) => element.UID;
}
