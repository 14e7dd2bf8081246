namespace Quenvell.Game;

/// <summary>Tells what the player is led to do at a field.</summary>
public sealed class FieldMission(MissionGuide guide, NextWork work, ErrandPlaces places)
{
    /// <summary>
    /// Returns whether the mission leads to this field for a helper, or for an upgrade. A graviton counts too if the mission asks for a cosmic string.
    /// </summary>
    public (bool Helper, bool Upgrade) FindAt(HotSpotData field)
    {
        if (guide.FindNext()?.Settings is not { } mission) return default;
        if (places.Find(mission) is not { Lack: ResourceTypeEnum.None } place || place.Position != field.Place) return default;
        return (
            mission.MissionTypeEnum is MissionTypeEnum.Build or MissionTypeEnum.GravitonOwning or MissionTypeEnum.CosmicStringOwning,
            mission.MissionTypeEnum is MissionTypeEnum.UpgradeGravityField or MissionTypeEnum.UpgradeMagneticField);
    }

    /// <summary>Returns whether the player is led here to improve the graviton, for a mission or while all missions wait.</summary>
    public bool IsForGraviton(HotSpotData field) =>
        work.Find() is ({ Kind: MissionTypeEnum.Spend }, { Lack: ResourceTypeEnum.None } place) && place.Position == field.Place;
}
