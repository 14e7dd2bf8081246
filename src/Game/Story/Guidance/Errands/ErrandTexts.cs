namespace Quenvell.Game;

/// <summary>Texts about an errand or a mission: its progress, what the player waits for, and what is missing.</summary>
public sealed class ErrandTexts(
    ErrandPlaces places, MissionGuide guide, PriceProgress priceProgress, QuestManager quests, ExperienceManager experience, GameProgressManager progress)
{
    /// <summary>
    /// Progress of a mission. For a building that must be paid first, this is the paid part of its price; for a single purchase, what the player has of the
    /// resource that is missing, which is also the one that <see cref="TellWait"/> names; for an epoch, what was filled in, or the resource that the player
    /// waits for; for a level, the player's experience.
    /// </summary>
    public MissionProgress CountProgress(MissionData mission) => mission.Settings.MissionTypeEnum switch
    {
        MissionTypeEnum.Exp => experience.ProgressTo(mission.Settings.TargetMissionValue),
        MissionTypeEnum.GameProgress => CountAwaited(mission.Settings.Errand) ?? progress.CountPresent(),
        _ => priceProgress.Count(mission.Settings.TargetMissionStructureType, FindNamed(mission.Settings.Errand))
            ?? (mission.Settings.TargetMissionValue == 1 ? CountPurchase(mission.Settings.Errand) : null)
            ?? new MissionProgress(mission.CurrentTargetMissionValue, mission.Settings.TargetMissionValue),
    };

    /// <summary>
    /// Text such as "Star cores in about 2h 40m", "Research station is done in 3h 5m" or "Pelvaru explodes in 4m" for an errand that only takes time. Empty for
    /// any other errand.
    /// </summary>
    public string TellWait(Errand errand) => places.Find(errand)?.Wait?.Tell() ?? "";

    /// <summary>The time that <see cref="TellWait"/> names, such as "4m 10s". Empty if it is only an estimate.</summary>
    public string TellTimeLeft(Errand errand) =>
        places.Find(errand)?.Wait is { Price: null } wait && double.IsFinite(wait.CountSeconds()) ? TimeUtils.ToLength(wait.CountSeconds()) : "";

    /// <summary>Text such as "380 silicon missing" about the resource that the player is led to, or the one that the next step lacks most.</summary>
    public string TellMissing(Errand errand) => places.Find(errand) switch
    {
        { Price: { } price, Lack: var lack, Missing: > 0 and var missing } when price.ContainsKey(lack) =>
            $"{NumberUtils.ToShortScale(Math.Ceiling(missing))} {ResourceTexts.NameOf(lack, missing)} missing",
        { Price: { } price } => priceProgress.TellMissing(price),
        _ => priceProgress.TellMissing(errand.Structure, FindNamed(errand)),
    };

    /// <summary>
    /// Text such as "First you need 10 more Tachyons" if the player must get a resource elsewhere, or "You carry enough: fly home" if they carry the rest.
    /// For a site that is partly paid, text such as "313 paid, 87 quarks to go". Empty for any other errand.
    /// </summary>
    public string TellLack(Errand errand) => places.Find(errand) switch
    {
        { Missing: > 0 and var missing, Lack: var lack } =>
            $"First you need {NumberUtils.ToShortScale(Math.Ceiling(missing))} more {ResourceTexts.NameOf(lack, missing)}",
        { IsSingularity: true, Price: { } price } => priceProgress.TellMissing(price),
        _ when priceProgress.Count(errand.Structure) is { Value: > 0 } => TellMissing(errand),
        _ => "",
    };

    /// <summary>
    /// Text such as "Now: Build a Population II star" if the mission's title names only the final goal and no count shows the progress. Text such as
    /// "380 hydrogen for the next star" if that is missing. Otherwise empty.
    /// </summary>
    public string TellFirstStep(Errand errand) => places.Find(errand) switch
    {
        { Use: not null, Missing: > 0 and var missing } place => $"{NumberUtils.ToShortScale(Math.Ceiling(missing))} {place.TellLack()}",
        { Use: not null } place => $"Now: {place.TellLack()}",
        { FirstStep: { } step } when errand.Amount <= 1 && step != errand.Title => $"Now: {step}",
        _ => "",
    };

    /// <summary>Text such as "After "Let it run"" about what a closed step of the story waits for, with the player's current mission.</summary>
    public string TellAwaited(StoryStepSO step) => $"After \"<color=White>{NameAwaited(step)}</color>\"  ·  {TellNext()}";

    /// <summary>Says in a sentence what a closed step of the story waits for.</summary>
    public string TellCondition(StoryStepSO step) =>
        $"You have to finished {NameAwaited(step)} {(step.QuestType == QuestTypeEnum.None ? "mission" : "quest")} to unlock this.";

    /// <summary>Returns the resource that the player gets or waits for first, so that all texts and numbers are about the same one.</summary>
    private ResourceTypeEnum FindNamed(Errand errand) => places.Find(errand)?.Lack ?? ResourceTypeEnum.None;

    private MissionProgress? CountAwaited(Errand errand) => places.Find(errand)?.Wait?.Price is { } price
        ? priceProgress.Count(CollectionUtils.ToAmounts(price))
        : null;

    private MissionProgress? CountPurchase(Errand errand) => places.Find(errand) is { Price: { } price, Lack: var lack }
        ? priceProgress.Count(price.TryGetValue(lack, out var cost) ? new Dictionary<ResourceTypeEnum, double> { [lack] = cost } : price)
        : null;

    private string? NameAwaited(StoryStepSO step) => step.QuestType == QuestTypeEnum.None
        ? string.Join(" and ", step.Missions.Select(mission => quests.GetMissionFromSO(mission)?.MissionTitle))
        : quests.GetQuestSO(step.QuestType)?.QuestTitle;

    private string TellNext() =>
        $"<color=Gold>Now:</color> {guide.FindNext()?.Settings.MissionTitle ?? "Claim your reward"}";
}
