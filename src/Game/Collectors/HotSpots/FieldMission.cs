namespace Quenvell.Game;

/// <summary>Tells whether the current mission asks for something at a field.</summary>
public sealed class FieldMission(MissionGuide guide, QuestManager quests, ErrandPlaces places)
{
    /// <summary>
    /// Returns whether the mission leads to this field for a helper, or for an upgrade. A graviton counts too if the mission asks for a cosmic string.
    /// </summary>
    public (bool Helper, bool Upgrade) FindAt(HotSpotData field)
    {
        if (guide.FindNext() is not { } next || quests.GetMissionFromSO(next.MissionIDTypeEnum) is not { } mission) return default;
        if (places.Find(mission) is not { Lack: ResourceTypeEnum.None } place || place.Position != field.Place) return default;
        return (
            mission.MissionTypeEnum is MissionTypeEnum.Build or MissionTypeEnum.GravitonOwning or MissionTypeEnum.CosmicStringOwning,
            mission.MissionTypeEnum is MissionTypeEnum.UpgradeGravityField or MissionTypeEnum.UpgradeMagneticField);
    }
}
