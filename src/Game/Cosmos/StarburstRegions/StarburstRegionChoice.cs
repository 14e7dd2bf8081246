namespace Quenvell.UI;

/// <summary>What a card in the window of a region stands for.</summary>
public sealed class StarburstRegionChoice : SceneComponent
{
    public StructureTypeEnum StarburstRegionType { get; set; }

    public StructureTypeEnum StarType { get; set; }

    public string Note { get; set; } = "";
}
