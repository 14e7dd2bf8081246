namespace Quenvell.Game;

/// <summary>Counts the fields within the player's reach that are fully automated.</summary>
public sealed class AutomatedFields(HotSpotGetterManager fields, GenericFieldsManager records, FieldAutomation automation)
{
    /// <summary>Text such as "3/41", or only the first number while the player doesn't know the whole area.</summary>
    public string Count(LayerTypeEnum layer)
    {
        var reached = fields.GetPlayableHotSpots(layer);
        var automated = reached.Count(field => automation.IsBuilt(StructureTypeEnum.ConveyorBelt, field));
        return records.KnowsWholeArea ? $"{automated}/{reached.Count}" : $"{automated}";
    }
}
