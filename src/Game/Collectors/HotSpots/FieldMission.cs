namespace Quenvell.Game;

/// <summary>Knows what the present mission wants the player to do at a field.</summary>
public sealed class FieldMission(MissionGuide guide, QuestManager quests, ErrandPlaces places)
{
    /// <summary>Whether he is led there for the next helper of the field, be it a graviton for a cosmic string, or for an upgrade.</summary>
    public (bool Helper, bool Upgrade) FindAt(HotSpotData field)
    {
        if (guide.FindNext() is not { } next || quests.GetMissionFromSO(next.MissionIDTypeEnum) is not { } mission) return default;
        if (places.Find(mission) is not { Lack: ResourceTypeEnum.None } place || place.Position != field.Place) return default;
        return (
            mission.MissionTypeEnum is MissionTypeEnum.Build or MissionTypeEnum.GravitonOwning or MissionTypeEnum.CosmicStringOwning,
            mission.MissionTypeEnum is MissionTypeEnum.UpgradeGravityField or MissionTypeEnum.UpgradeMagneticField);
    }
}
