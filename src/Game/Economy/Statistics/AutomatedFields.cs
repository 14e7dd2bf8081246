namespace Quenvell.Game;

/// <summary>Counts the fields in the playable area, and those that are fully automated.</summary>
public sealed class AutomatedFields(HotSpotGetterManager fields, GenericFieldsManager records, FieldAutomation automation, PlayableAreaMediator area)
{
    public (int Automated, int All) Count(LayerTypeEnum layer)
    {
        var known = fields.GetPlayableHotSpots(layer);
        return (known.Count(field => automation.IsBuilt(StructureTypeEnum.ConveyorBelt, field)), records.KnowsWholeArea ? known.Count : area.CountHotSpots(layer));
    }
}
