namespace Quenvell.Game;

/// <summary>What the player reads of an errand or a mission: how far he is, what he waits for, and what he lacks.</summary>
public sealed class ErrandTexts(
    ErrandPlaces places, MissionGuide guide, PriceOutlook outlook, QuestManager quests, ExperienceManager experience, GameProgressManager epochs)
{
    /// <summary>
    /// How far the player is with it: in a building that is still to be paid, how much of its price, the same in an epoch, and on his way to a
    /// level, how much experience.
    /// </summary>
    public MissionProgress TellProgress(MissionData data, MissionSO mission) => mission.MissionTypeEnum switch
    {
        MissionTypeEnum.Exp => experience.TellProgressTo(mission.TargetMissionValue),
        MissionTypeEnum.GameProgress => epochs.CountPresent(),
        _ => outlook.Count(mission.TargetMissionStructureType, places.FindLack(mission.Errand))
            ?? new MissionProgress(data.CurrentTargetMissionValue, mission.TargetMissionValue),
    };

    /// <summary>
    /// "Star core in about 2h 40m", "Research station is done in 3h 5m" or "Pelvaru explodes in 4m", for what only time takes forward. Nothing for any
    /// other errand.
    /// </summary>
    public string TellWait(Errand errand) => places.Find(errand)?.Wait?.Tell() ?? "";

    /// <summary>Seconds until what <see cref="TellWait"/> tells; 0 if there is nothing to wait for.</summary>
    public double CountWait(Errand errand) => places.Find(errand)?.Wait?.CountSeconds() ?? 0;

    /// <summary>"380 Silicon missing": what the player is led to, or lacks most of for the next step.</summary>
    public string TellMissing(Errand errand) =>
        places.Find(errand)?.Price is { } price ? outlook.TellMissing(price) : outlook.TellMissing(errand.Structure, places.FindLack(errand));

    /// <summary>
    /// "First you need 10 more Tachyons", for what the player has to get elsewhere, or "Bring your Tachyons home" for who carries the rest. Nothing for any
    /// other errand.
    /// </summary>
    public string TellLack(Errand errand) => places.Find(errand) switch
    {
        { Missing: > 0 and var missing, Lack: var lack } =>
            $"First you need {NumberUtils.ToShortScale(Math.Ceiling(missing))} more {ResourceTexts.NameOf(lack, missing)}",
        { IsSingularity: true, Price: { } price } => outlook.TellMissing(price),
        _ => "",
    };

    /// <summary>"Now: Build a II Population Star", where the mission's name tells only what that leads to, and no count how far he is.</summary>
    public string TellFirstStep(Errand errand) =>
        errand.Amount <= 1 && places.Find(errand)?.FirstStep is { } step && step != errand.Title ? $"Now: {step}" : "";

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

    /// <summary>"Now: Fill the nucleon epoch".</summary>
    private string TellNext() =>
        $"<color=Gold>Now:</color> {(guide.FindNext() is { } next ? quests.GetMissionFromSO(next.MissionIDTypeEnum)?.MissionTitle : "Claim your reward")}";
}
