namespace Quenvell.Game;

public sealed partial class MissionGuide
{
    private IEnumerable<OpenMission> FindOpen()
    {
        foreach (var quest in quests.GetQuestDataList())
        {
            if (quest is not { Locked: false, Claimed: false }) continue;
            foreach (var data in quest.MissionDataList)
            {
                if (data.IsCompleted || quests.GetMissionFromSO(data.MissionIDTypeEnum) is not { } mission) continue;
                var place = FindPlace(mission);
                yield return new OpenMission(data, mission, place, SecondsTo(mission, place));
            }
        }
    }

    /// <summary>
    /// The one that the player has chosen, unless it has to wait; else what he makes in fields and catches there, if that comes next: he brings it to an end.
    /// Else a building that he can pay at once, then great news, and then what comes soonest. An epoch that he can fill goes before what takes him several
    /// times, and a graviton that he can pay before one more errand for what another mission costs.
    /// </summary>
    public MissionData? FindNext()
    {
        if (quests.FollowedMission is { } followed && quests.GetMissionFromSO(followed.MissionIDTypeEnum) is { } wish && SecondsTo(wish) == 0) return followed;
        var open = FindOpen().ToList();
        var soonest = open.Find(static mission => mission.IsAtHand) ?? open.MinBy(static mission => mission.Seconds);
        if (soonest is { IsFieldWork: true }) return soonest.Data;
        if ((open.Find(CanPayBuilding) ?? open.Find(static mission => mission.IsGreatNews)) is { } first) return first.Data;
        if ((soonest is null || CanWaitForEpoch(soonest)) && open.Find(static mission => mission.IsEpochFull) is { } epoch) return epoch.Data;
        return soonest is { MustFetch: true } && open.Find(static mission => mission.IsGravitonPaid) is { } graviton ? graviton.Data : soonest?.Data;
    }

    /// <summary>The first open mission for which something can be done now.</summary>
    public MissionSO? FindReady(Func<MissionData, bool>? isWanted = null) =>
        FindOpen().FirstOrDefault(mission => mission.Seconds == 0 && isWanted?.Invoke(mission.Data) != false)?.Mission;

    private bool CanPayBuilding(OpenMission open) => outlook.Count(open.Mission.TargetMissionStructureType) is { HasAll: true };

    /// <summary>It isn't done at one go, or the player can't pay it yet, and the epoch leaves him what it costs.</summary>
    private bool CanWaitForEpoch(OpenMission open)
    {
        var isLong = open.Mission.TargetMissionValue - open.Data.CurrentTargetMissionValue > 1;
        if (open.Place?.Price is not { } price) return isLong;
        return (isLong || price.Any(cost => wallet.ReturnResourceValue(cost.Key) < cost.Value)) && epochs.GetMissingResources().TrueForAll(missing =>
            !price.TryGetValue(missing.Resource, out var cost) || wallet.ReturnResourceValue(missing.Resource) - missing.Amount >= cost);
    }

    /// <summary>How an open mission stands now. Its place takes a search through the world, so all that depends on that is asked of one look.</summary>
    private sealed record OpenMission(MissionData Data, MissionSO Mission, MissionPlace? Place, double Seconds)
    {
        public bool IsGreatNews => Place is { IsGreatNews: true };

        /// <summary>Something can be done for it now, or it is what he looks forward to.</summary>
        public bool IsAtHand => Seconds == 0 || Place is { IsAwaited: true };

        /// <summary>It takes a minute or two, and nobody is called away from it.</summary>
        public bool IsFieldWork =>
            Seconds == 0 && Mission.MissionTypeEnum is MissionTypeEnum.MagneticFieldProduction or MissionTypeEnum.CollectResourceToStorage;

        public bool IsEpochFull => WaitsInEpochs(Mission, Place);

        /// <summary>He lacks some of what it costs.</summary>
        public bool MustFetch => Place is { Lack: not ResourceTypeEnum.None };

        public bool IsGravitonPaid => Mission.MissionTypeEnum == MissionTypeEnum.GravitonOwning && Place is { Lack: ResourceTypeEnum.None };
    }
}
