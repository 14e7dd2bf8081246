namespace Quenvell.Game;

/// <summary>Announces when the player will have the resources for a larger universe, unless they are saving them, and counts how often it has grown.</summary>
internal sealed class GrowingUniverse(
    PlayableAreaManager area, StructurePlaces places, QuestManager quests, PriceOutlook outlook, SpareResources spare)
    : IPromises
{
    /// <summary>Until then, missions ask the player to expand the universe.</summary>
    private const QuestTypeEnum LastAsked = QuestTypeEnum.quest_create_starburst_region;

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

}
