namespace Quenvell.Game;

/// <summary>Announces when the player will have the resources for a larger universe, unless they are saving them, and counts how often it has grown.</summary>
internal sealed class GrowingUniverse(
    PlayableAreaManager area, StructurePlaces places, QuestManager quests, PriceOutlook outlook, ExpectedIncome income, SpareResources spare,
    ResourcesMediator wallet)
    : IPromises, ILooseEndSource
{
    private const string Name = "Grow the universe";

    /// <summary>In seconds.</summary>
    private const double Day = 24 * TimeUtils.SecondsInHour;

    /// <summary>Until then, missions ask the player to expand the universe.</summary>
    private const QuestTypeEnum LastAsked = QuestTypeEnum.quest_create_starburst_region;

    /// <summary>Whether the income of a whole day isn't enough for the next border.</summary>
    private bool IsFar => !area.NextLevelRequirements.All(IsNear);

    public IEnumerable<Promise> FindPromises()
    {
        if (!area.IsIncreaseStructureLevelAvailable || !quests.IsClaimed(LastAsked) || places.FindBuilding(StructureTypeEnum.PlayableAreaStructure) is null)
            return [];
        if (TellSaved().Length > 0) return [];
        var price = new Dictionary<ResourceTypeEnum, int>(area.NextLevelRequirements);
        return
        [
            new Promise(PromiseKindEnum.Universe, "A larger universe", $"Takes {ResourceTexts.Tell(price)}", outlook.SecondsToOwn(price))
            {
                Building = StructureTypeEnum.PlayableAreaStructure,
            },
        ];
    }

    /// <summary>Says what the player is saving for a mission and would lose to a larger universe. After the story, they save for nothing else.</summary>
    public string TellSaved() =>
        quests.IsStoryTold ? "" : spare.TellSaved(new Dictionary<ResourceTypeEnum, int>(area.NextLevelRequirements), MissionTypeEnum.ExpandArea);

    public IEnumerable<LooseEnd> MakeLooseEnds() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForUniverse, Name,
            static () => "Nobody has seen what is behind the next horizon.",
            "It can't get any larger. It will try.", "target", () => (area.CurrentStructureLevel, area.MaxStructureLevel))
        {
            FindErrand = static () => new Errand(MissionTypeEnum.ExpandArea, Name),
            MustWait = () => IsFar,
            FindPrice = () => area.NextLevelRequirements,
            FindNearPrice = () => area.NextLevelRequirements.Where(IsNear).ToDictionary(),
        },
    ];

    private bool IsNear(KeyValuePair<ResourceTypeEnum, int> cost) => income.Of(cost.Key) * Day >= cost.Value - wallet.ReturnResourceValue(cost.Key);
}
