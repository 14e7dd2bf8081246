namespace Quenvell.Game;

/// <summary>Counts the fields within the player's reach, and those that need him no more.</summary>
public sealed class AutomatedFields(HotSpotGetterManager fields, FieldAutomation automation, PlayableAreaMediator area)
{
    public (int Automated, int All) Count(LayerTypeEnum layer)
    {
        var reached = fields.GetAllHotSpotsOnLayerInRadius(layer, area.GetCurrentWorldSizeArea());
        return (reached.Count(field => automation.IsBuilt(StructureTypeEnum.ConveyorBelt, field)), reached.Count);
    }
}
