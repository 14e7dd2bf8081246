namespace Quenvell.Game;

/// <summary>Chooses the mission that the player is led to, and knows where it is worked on.</summary>
public sealed partial class MissionGuide(
    QuestManager quests, PriceOutlook outlook, StructureSitesSO sites, ExperienceManager experience, GameProgressManager epochs,
    ResourcesMediator wallet, LevelPassManager levelPass, IEnumerable<MissionPlaceRule> places, Injector injector) : IInitializable
{
    private readonly ILookup<MissionTypeEnum, MissionPlaceRule> _places = places.ToLookup(static rule => rule.Kind);

    public void Initialize()
    {
        foreach (var rule in _places.SelectMany(static rules => rules)) injector.Inject(rule);
    }

    /// <summary>Null for what can be done anywhere.</summary>
    public MissionPlace? FindPlace(Errand errand)
    {
        if (errand.Place is { } known) return known;
        foreach (var rule in _places[errand.Kind]) if (rule.Find(errand) is { } place) return place;
        return null;
    }

    /// <inheritdoc cref="FindPlace(Errand)"/>
    public MissionPlace? FindPlace(MissionSO mission) => FindPlace(mission.Errand);

    /// <summary>
    /// How far the player is with it: in a building that is still to be paid, how much of its price, the same in an epoch, and on his way to a
    /// level, how much experience.
    /// </summary>
    public MissionProgress TellProgress(MissionData data, MissionSO mission) => mission.MissionTypeEnum switch
    {
        MissionTypeEnum.Exp => experience.TellProgressTo(mission.TargetMissionValue),
        MissionTypeEnum.GameProgress => epochs.CountPresent(),
        _ => outlook.Count(mission.TargetMissionStructureType, FindLack(mission.Errand))
            ?? new MissionProgress(data.CurrentTargetMissionValue, mission.TargetMissionValue),
    };

    /// <summary>
    /// "Star core in about 2h 40m", "Research station is done in 3h 5m" or "Pelvaru explodes in 4m", for what only time takes forward. Nothing for any
    /// other errand.
    /// </summary>
    public string TellWait(Errand errand) => FindPlace(errand)?.Wait?.Tell() ?? "";

    /// <summary>Seconds until what <see cref="TellWait"/> tells; 0 if there is nothing to wait for.</summary>
    public double CountWait(Errand errand) => FindPlace(errand)?.Wait?.CountSeconds() ?? 0;

    /// <summary>"380 Silicon missing": what the player is led to, or lacks most of for the next step.</summary>
    public string TellMissing(Errand errand) =>
        FindPlace(errand)?.Price is { } price ? outlook.TellMissing(price) : outlook.TellMissing(errand.Structure, FindLack(errand));

    /// <summary>"Now: Build a II Population Star", where the mission's name tells only what that leads to, and no count how far he is.</summary>
    public string TellFirstStep(Errand errand) => errand.Amount <= 1 && FindPlace(errand)?.FirstStep is { } step && step != errand.Title ? $"Now: {step}" : "";

    /// <summary>Another mission that pays some of what the player waits for, and for which he can do something meanwhile.</summary>
    public MissionSO? FindPaying(Errand errand) => FindPlace(errand)?.Wait?.Price is not { } price
        ? null
        : FindReady(mission => quests.RewardOf(mission).Resources.Keys.Any(pay =>
            price.TryGetValue(pay, out var amount) && wallet.ReturnResourceValue(pay) < amount));

    /// <summary>What the player lacks there, if all of it waits in the level pass.</summary>
    public ResourceTypeEnum? FindInLevelPass(in MissionPlace place)
    {
        if (place is { Lack: not ResourceTypeEnum.None and var lack, Missing: > 0 and var missing }) return levelPass.CountReady(lack) >= missing ? lack : null;
        if (place.Wait?.Price is not { } price) return null;
        var rest = price.Select(cost => (Resource: cost.Key, Amount: cost.Value - wallet.ReturnResourceValue(cost.Key)))
            .Where(static cost => cost.Amount > 0).ToList();
        return rest.Count > 0 && rest.TrueForAll(cost => levelPass.CountReady(cost.Resource) >= cost.Amount) ? rest[0].Resource : null;
    }

    /// <summary>"First you need 10 more Tachyons", for what the player has to get elsewhere. Nothing for any other errand.</summary>
    public string TellLack(Errand errand) => FindPlace(errand) is { Missing: > 0 and var missing, Lack: var lack }
        ? $"First you need {NumberUtils.ToShortScale(Math.Ceiling(missing))} more {ResourceTexts.NameOf(lack, missing)}"
        : "";

    /// <summary>What the player is led to first, since the errand takes it. None while he can only wait for that.</summary>
    public ResourceTypeEnum FindLack(Errand errand) => FindPlace(errand) is { MustWait: false, Lack: var lack } ? lack : ResourceTypeEnum.None;

    /// <summary>"Now: Fill the nucleon epoch", beside what a later quest opens.</summary>
    public string TellNext() =>
        $"<color=Gold>Now:</color> {(FindNext() is { } next ? quests.GetMissionFromSO(next.MissionIDTypeEnum)?.MissionTitle : "Claim your reward")}";

    /// <summary>What a closed step of the story waits for.</summary>
    /// <param name="step">Is closed.</param>
    /// <param name="isNext">Only the one that comes next has something to do with what the player does now.</param>
    public string TellCondition(StoryStepSO step, bool isNext)
    {
        var awaited = step.QuestType == QuestTypeEnum.None
            ? $"{string.Join(" and ", step.Missions.Select(mission => $"<color=White>{quests.GetMissionFromSO(mission)?.MissionTitle}</color>"))} mission"
            : $"<color=White>{quests.GetQuestSO(step.QuestType)?.QuestTitle}</color> quest";
        return $"You have to finished {awaited} to unlock this.{(isNext ? $"  {TellNext()}" : "")}";
    }

    /// <summary>The player has all that it takes to fill the present epoch, which he can do from anywhere.</summary>
    public bool WaitsInEpochs(MissionData data) =>
        quests.GetMissionFromSO(data.MissionIDTypeEnum) is { } mission && WaitsInEpochs(mission, FindPlace(mission));

    /// <summary>Something leads there, be it only to wait.</summary>
    public bool HasPlace(MissionSO mission) => !_places.Contains(mission.MissionTypeEnum) || FindPlace(mission) is not null;

    /// <summary>Something can be done for it now.</summary>
    public bool CanLeadTo(MissionSO mission) => mission.MissionTypeEnum == MissionTypeEnum.Exp
        ? HasPlace(mission) && FindNext()?.MissionIDTypeEnum == mission.MissionIDTypeEnum
        : SecondsTo(mission) == 0;

    /// <summary>The mission whose reward opens the building site that this one is about. Null once it is open.</summary>
    public MissionSO? FindOpening(MissionSO mission) =>
        sites.Sites.TryGetValue(mission.TargetMissionStructureType, out var site) && site.OpenedByMission is { } opening
        && quests.GetMissionByType(opening) is { IsClaimed: false }
            ? quests.GetMissionFromSO(opening)
            : null;

    private static bool WaitsInEpochs(MissionSO mission, MissionPlace? place) =>
        mission.MissionTypeEnum == MissionTypeEnum.GameProgress && place is { Layer: LayerTypeEnum.None };

    /// <summary>0 if something can be done for it now.</summary>
    private double SecondsTo(MissionSO mission) => SecondsTo(mission, FindPlace(mission));

    private double SecondsTo(MissionSO mission, MissionPlace? found)
    {
        // Levels come by themselves with all that the player brings home, so they are his errand only where nothing else is.
        if (mission.MissionTypeEnum == MissionTypeEnum.Exp) return double.PositiveInfinity;
        if (!_places.Contains(mission.MissionTypeEnum)) return 0;
        if (found is not { } place) return double.PositiveInfinity;
        return place is { MustWait: true, Wait: { } wait } && FindInLevelPass(place) is null ? Math.Max(1, wait.CountSeconds()) : 0;
    }
}
