namespace Quenvell.UI;

/// <summary>The region that the player gets with a card in the window of regions.</summary>
public sealed class StarburstRegionChoice : SceneComponent
{
    public StructureTypeEnum StarburstRegionType { get; set; }

    public StructureTypeEnum StarType { get; set; }

    public string Note { get; set; } = "";
}
