namespace Quenvell.Game;

public sealed partial class MissionGuide
{
    /// <summary>Levels come by themselves with all that the player brings home, so they are his errand only where nothing else is.</summary>
    private IEnumerable<MissionData> Open =>
        from quest in quests.GetQuestDataList()
        where quest is { Locked: false, Claimed: false }
        from mission in quest.MissionDataList
        where !mission.IsCompleted && quests.GetMissionFromSO(mission.MissionIDTypeEnum) is not null
        select mission;

    /// <summary>
    /// The one that the player has chosen, unless it has to wait; else a building that he can pay at once, then great news, and then what comes soonest. An
    /// epoch that he can fill goes before what takes him several times, and a graviton that he can pay before one more errand for what another mission costs.
    /// </summary>
    public MissionData? FindNext()
    {
        if (quests.FollowedMission is { } followed && SecondsTo(followed) == 0) return followed;
        if (Open.FirstOrDefault(CanPayBuilding) is { } building) return building;
        if (Open.FirstOrDefault(IsGreatNews) is { } news) return news;
        var soonest = Open.FirstOrDefault(IsAtHand) ?? Open.MinBy(SecondsTo);
        if ((soonest is null || CanWaitForEpoch(soonest)) && Open.FirstOrDefault(WaitsInEpochs) is { } epoch) return epoch;
        return soonest is not null && MustFetch(soonest) && Open.FirstOrDefault(CanPayGraviton) is { } graviton ? graviton : soonest;
    }

    /// <summary>The first open mission for which something can be done now.</summary>
    public MissionSO? FindReady(Func<MissionData, bool>? isWanted = null) =>
        Open.FirstOrDefault(mission => SecondsTo(mission) == 0 && isWanted?.Invoke(mission) != false) is { } ready
            ? quests.GetMissionFromSO(ready.MissionIDTypeEnum)
            : null;

    private bool CanPayBuilding(MissionData data) =>
        quests.GetMissionFromSO(data.MissionIDTypeEnum) is { } mission && outlook.Count(mission.TargetMissionStructureType) is { HasAll: true };

    private bool IsGreatNews(MissionData data) => FindPlace(data) is { IsGreatNews: true };

    private bool CanPayGraviton(MissionData data) =>
        quests.GetMissionFromSO(data.MissionIDTypeEnum) is { MissionTypeEnum: MissionTypeEnum.GravitonOwning } mission
        && FindPlace(mission) is { Lack: ResourceTypeEnum.None };

    /// <summary>Something can be done for it now, or it is what he looks forward to.</summary>
    private bool IsAtHand(MissionData data) => FindPlace(data) is { IsAwaited: true } || SecondsTo(data) == 0;

    /// <summary>It isn't done at one go, or the player can't pay it yet, and the epoch leaves him what it costs.</summary>
    private bool CanWaitForEpoch(MissionData data)
    {
        var isLong = quests.GetMissionFromSO(data.MissionIDTypeEnum) is { TargetMissionValue: > 1 };
        if (FindPlace(data)?.Price is not { } price) return isLong;
        return (isLong || price.Any(cost => wallet.ReturnResourceValue(cost.Key) < cost.Value)) && epochs.GetMissingResources().TrueForAll(missing =>
            !price.TryGetValue(missing.Resource, out var cost) || wallet.ReturnResourceValue(missing.Resource) - missing.Amount >= cost);
    }

    /// <summary>He lacks some of what it costs.</summary>
    private bool MustFetch(MissionData data) => FindPlace(data) is { Lack: not ResourceTypeEnum.None };

    private MissionPlace? FindPlace(MissionData data) => quests.GetMissionFromSO(data.MissionIDTypeEnum) is { } mission ? FindPlace(mission) : null;

    private double SecondsTo(MissionData data) =>
        quests.GetMissionFromSO(data.MissionIDTypeEnum) is { } mission ? SecondsTo(mission) : double.PositiveInfinity;
}
