namespace Quenvell.Game;

/// <summary>Counts the fields within the player's reach, and those that need him no more.</summary>
public sealed class AutomatedFields(HotSpotGetterManager fields, GenericFieldsManager records, FieldAutomation automation, PlayableAreaMediator area)
{
    /// <summary>"3/41", or only the first number where nobody has seen all of the area yet.</summary>
    public string Count(LayerTypeEnum layer)
    {
        var reached = fields.GetAllHotSpotsOnLayerInRadius(layer, area.GetCurrentWorldSizeArea());
        var automated = reached.Count(field => automation.IsBuilt(StructureTypeEnum.ConveyorBelt, field));
        return records.KnowsWholeArea ? $"{automated}/{reached.Count}" : $"{automated}";
    }
}
