/*
 * Keeps the saved list of sectors and identifies each by its UID, while GalaxySectorController
 * adds the first one if FirstUID is not found.
 */
namespace Quenvell.Game;

/// <summary>The sectors, of which there is only one.</summary>
public abstract class GalaxySectorSavableObject(SaveManager saveManager)
    : SavableList<GalaxySectorData>(saveManager, SaveFileEnum.Space, SaveKeysEnum.GalaxySectorController)
{
    [SaveField] private List<GalaxySectorData> _galaxySectorDataList = [];

    protected override List<GalaxySectorData> Elements => _galaxySectorDataList;

    protected override string IdOf(GalaxySectorData element) => element.UID;
}
