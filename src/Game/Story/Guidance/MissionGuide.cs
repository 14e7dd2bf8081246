namespace Quenvell.Game;

/// <summary>Chooses the mission that the player is led to.</summary>
public sealed class MissionGuide(
    QuestManager quests, ErrandPlaces places, PriceProgress priceProgress, StructureSitesSO sites, GameProgressManager progress, ResourcesMediator wallet,
    GameTime time, SignalBus signalBus)
{
    private readonly TickMemory<MissionIDTypeEnum, MissionData?> _next = new(time, signalBus);
    private readonly TickMemory<int, List<OpenMission>> _open = new(time, signalBus);

    /// <summary>
    /// Returns the mission that the player has chosen, unless it has to wait. Otherwise returns the open mission that is best done next, or null if none is
    /// open.
    /// </summary>
    public MissionData? FindNext() => _next.Find(quests.FollowedMission?.MissionIDTypeEnum ?? default, this, static (_, guide) => guide.ChooseNext());

    /// <summary>The first open mission for which something can be done now.</summary>
    public MissionSO? FindReady(Func<MissionData, bool>? isWanted = null) =>
        FindOpen().Find(mission => mission.Seconds == 0 && isWanted?.Invoke(mission.Data) != false)?.Mission;

    /// <summary>
    /// Whether the player can pay for any of several missions, but not for all of them. Buildings come first and are no choice.
    /// </summary>
    public bool LeavesChoice()
    {
        var open = FindOpen();
        if (open.Exists(CanPayBuilding)) return false;
        var sum = new Dictionary<ResourceTypeEnum, double>();
        foreach (var mission in open)
        {
            if (FindPrice(mission) is not { } price || !CanPay(price)) continue;
            foreach (var (resource, amount) in price) CollectionUtils.AddValueToResources(sum, resource, amount);
        }

        return !CanPay(sum);

        bool CanPay(IReadOnlyDictionary<ResourceTypeEnum, double> costs) => costs.All(cost => wallet.ReturnResourceValue(cost.Key) >= cost.Value);
    }

    /// <summary>Another mission for which something can be done now, and whose reward includes some of what the errand waits for.</summary>
    public MissionSO? FindPaying(Errand errand) => places.Find(errand)?.Wait?.Price is not { } price
        ? null
        : FindReady(mission => quests.RewardOf(mission).Resources.Keys.Any(pay =>
            price.TryGetValue(pay, out var amount) && wallet.ReturnResourceValue(pay) < amount));

    /// <summary>The mission whose reward opens the building site of this mission. Null if the site is open.</summary>
    public MissionData? FindOpening(MissionSO mission) =>
        sites.Sites.TryGetValue(mission.TargetMissionStructureType, out var site) && site.OpenedByMission is { } opening
        && quests.GetMissionByType(opening) is { IsClaimed: false } open
            ? open
            : null;

    /// <summary>Whether the player has all that it takes to fill the current epoch. They can do this from anywhere.</summary>
    public bool WaitsInEpochs(MissionData data) => WaitsInEpochs(data.Settings, places.Find(data.Settings));

    /// <summary>Whether the player can be led to the mission, even if they can only wait there.</summary>
    public bool HasPlace(MissionSO mission) => places.IsAnywhere(mission.MissionTypeEnum) || places.Find(mission) is not null;

    /// <summary>Whether something can be done for the mission now.</summary>
    public bool CanLeadTo(MissionSO mission) => mission.MissionTypeEnum == MissionTypeEnum.Exp
        ? HasPlace(mission) && FindNext()?.MissionIDTypeEnum == mission.MissionIDTypeEnum
        : SecondsTo(mission) == 0;

    private MissionData? ChooseNext()
    {
        if (quests.FollowedMission is { } followed && SecondsTo(followed.Settings) == 0) return followed;
        var open = FindOpen();
        if ((open.Find(static mission => mission.IsAtHand) ?? open.MinBy(static mission => mission.Seconds)) is not { } soonest) return null;
        var next = (soonest.IsFieldWork ? open.Find(mission => mission.IsFirstCatchOf(soonest)) ?? soonest : null)
            ?? open.Find(CanPayBuilding)
            ?? open.Find(static mission => mission.IsGreatNews)
            ?? (open.Find(static mission => mission.IsEpochFull) is { } epoch && CanWaitForEpoch(soonest) ? epoch : null)
            ?? (soonest.MustFetch ? open.Find(static mission => mission.IsGravitonPaid) : null)
            ?? soonest;
        return next.Data;
    }

    private static bool WaitsInEpochs(MissionSO mission, MissionPlace? place) =>
        mission.MissionTypeEnum == MissionTypeEnum.GameProgress && place is { IsAnywhere: true };

    private List<OpenMission> FindOpen() => _open.Find(quests.Changes, this, static (_, guide) => guide.SearchOpen());

    private List<OpenMission> SearchOpen()
    {
        var open = new List<OpenMission>();
        foreach (var quest in quests.GetQuestDataList())
        {
            if (!quest.IsOpen) continue;
            foreach (var data in quest.MissionDataList)
            {
                if (data.IsCompleted || data.Settings.MissionTypeEnum == MissionTypeEnum.None) continue;
                var place = places.Find(data.Settings);
                open.Add(new OpenMission(data, place, SecondsTo(data.Settings, place)));
            }
        }

        return open;
    }

    /// <summary>Seconds until something can be done for the mission, or 0 if something can be done now.</summary>
    private double SecondsTo(MissionSO mission) => SecondsTo(mission, places.Find(mission));

    private double SecondsTo(MissionSO mission, MissionPlace? found)
    {
        // The player gains experience with everything they bring home, so a level is an errand only if there is no other.
        if (mission.MissionTypeEnum == MissionTypeEnum.Exp) return double.PositiveInfinity;
        if (places.IsAnywhere(mission.MissionTypeEnum)) return 0;
        if (found is not { } place) return double.PositiveInfinity;
        return place is { MustWait: true, Order: null, Wait: { } wait } && places.FindInLevelPass(place) is null ? Math.Max(1, wait.CountSeconds()) : 0;
    }

    /// <summary>Returns what completes the mission, or null if the player has to do more than pay.</summary>
    private IReadOnlyDictionary<ResourceTypeEnum, double>? FindPrice(OpenMission open) => open.IsEpochFull
        ? progress.GetMissingResources().ToDictionary(static missing => missing.Resource, static missing => missing.Amount)
        : open.Place is { TakesAnyLoad: true } place ? place.Price : null;

    private bool CanPayBuilding(OpenMission open) => priceProgress.Count(open.Mission.TargetMissionStructureType) is { HasAll: true };

    /// <summary>
    /// Whether the player can fill the epoch before this mission. The mission must take several steps or be too expensive at the moment, and the epoch must
    /// leave enough resources to pay for it.
    /// </summary>
    private bool CanWaitForEpoch(OpenMission open)
    {
        var isLong = open.Mission.TargetMissionValue - open.Data.CurrentTargetMissionValue > 1;
        if (open.Place?.Price is not { } price) return isLong;
        return (isLong || price.Any(cost => wallet.ReturnResourceValue(cost.Key) < cost.Value)) && progress.GetMissingResources().TrueForAll(missing =>
            !price.TryGetValue(missing.Resource, out var cost) || wallet.ReturnResourceValue(missing.Resource) - missing.Amount >= cost);
    }

    /// <summary>The state of an open mission. Finding its place takes a search through the world, so the place is found once for all the properties.</summary>
    private sealed record OpenMission(MissionData Data, MissionPlace? Place, double Seconds)
    {
        public MissionSO Mission => Data.Settings;

        /// <summary>Whether something can be done for the mission now, or the player eagerly waits for it.</summary>
        public bool IsAtHand => Seconds == 0 || Place is { IsAwaited: true };

        /// <summary>Whether the player makes or catches something in a field. This takes a minute or two, and no other mission interrupts it.</summary>
        public bool IsFieldWork =>
            Seconds == 0 && Mission.MissionTypeEnum is MissionTypeEnum.MagneticFieldProduction or MissionTypeEnum.CollectResourceToStorage;

        /// <summary>Whether the player catches this much of a resource before the other mission has all that it asks them to make.</summary>
        public bool IsFirstCatchOf(OpenMission making) =>
            making.Mission.MissionTypeEnum == MissionTypeEnum.MagneticFieldProduction && Mission.MissionTypeEnum == MissionTypeEnum.CollectResourceToStorage
            && Mission.TargetMissionResourceType == making.Mission.TargetMissionResourceType
            && Mission.TargetMissionValue < making.Mission.TargetMissionValue;

        public bool IsGreatNews => Place is { IsGreatNews: true };

        public bool IsEpochFull => WaitsInEpochs(Mission, Place);

        /// <summary>Whether some of the price is missing, so that the player would have to get that first.</summary>
        public bool MustFetch => Place is { Lack: not ResourceTypeEnum.None };

        public bool IsGravitonPaid => Mission.MissionTypeEnum == MissionTypeEnum.GravitonOwning && Place is { Lack: ResourceTypeEnum.None };
    }
}
