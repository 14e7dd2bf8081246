namespace Quenvell.Game;

/// <summary>Knows what the present mission wants the player to do at a field.</summary>
public sealed class FieldMission(MissionGuide guide, QuestManager quests, FieldAutomation automation)
{
    /// <summary>Whether it asks for the next helper of the field, be it a graviton for a cosmic string, or for an upgrade.</summary>
    public (bool Helper, bool Upgrade) FindAt(HotSpotData field)
    {
        if (guide.FindNext() is not { } next || quests.GetMissionFromSO(next.MissionIDTypeEnum) is not { } mission) return default;
        var helper = mission.MissionTypeEnum switch
        {
            MissionTypeEnum.Build => mission.TargetMissionStructureType,
            MissionTypeEnum.GravitonOwning => StructureTypeEnum.Graviton,
            MissionTypeEnum.CosmicStringOwning => StructureTypeEnum.ConveyorBelt,
            _ => StructureTypeEnum.None,
        };
        var isMeant = mission.HotSpotFieldTypeEnum == HotSpotFieldTypeEnum.None || mission.HotSpotFieldTypeEnum == field.FieldType;
        var upgrade = field.FieldType == HotSpotFieldTypeEnum.Magnetic ? MissionTypeEnum.UpgradeMagneticField : MissionTypeEnum.UpgradeGravityField;
        var isWanted = helper != StructureTypeEnum.None && isMeant && automation.IsUnlocked(helper) && !automation.IsBuilt(helper, field);
        return (isWanted, mission.MissionTypeEnum == upgrade);
    }
}
