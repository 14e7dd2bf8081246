namespace Quenvell.Data;

/// <summary>A conveyor belt that the player has built.</summary>
public sealed class ConveyorBeltData
{
    public string UID = "";

    /// <summary>The graviton it starts from.</summary>
    public string ParentUID = "";

    public LayerTypeEnum ActiveLayer;
}
