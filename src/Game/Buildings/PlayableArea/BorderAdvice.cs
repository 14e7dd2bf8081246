namespace Quenvell.Game;

/// <summary>Tells a player at the border how their universe can grow, and leads them there.</summary>
public sealed class BorderAdvice(
    PlayableAreaManager area, SpaceMediator space, GameECSViewsManager views, StructurePlaces places, ErrandTexts texts, QuestManager quests,
    LooseEnds looseEnds, WorkAtHand atHand, WayToPlace way, WayToSector wayOut, CameraManager camera)
{
    /// <summary>
    /// Returns what to tell the player, and what takes them to where they can do something about it, or null if there is nothing to do. From far above the
    /// sector, where a note would cover the names of the stars, returns nothing at all.
    /// </summary>
    public (string Text, Action? Way)? Find()
    {
        if (space.IsOverSector && camera.IsFarAway) return null;
        if (space.ShownStar is not null) return ("Beyond the belt is only the dark. Other stars are in the sector", wayOut.IsOpen ? wayOut.Take : null);
        var isInSpace = views.CurrentLayerType == LayerTypeEnum.Space;
        var canGrow = area.IsIncreaseStructureLevelAvailable;
        if (canGrow && places.FindBuilding(StructureTypeEnum.PlayableAreaStructure) is not null) return FindNext();
        if (isInSpace) return ("Your universe ends here. The rest is only to look at", null);
        return (canGrow ? "Your universe ends here, until a horizon structure widens it" : "Your universe can't grow any more", null);
    }

    private (string Text, Action Way) FindNext()
    {
        var missing = texts.TellMissing(new Errand(MissionTypeEnum.ExpandArea));
        var advice = $"Beyond this line, time hasn't begun yet. {(missing.Length > 0 ? missing : "You have enough")} for a larger universe";
        return (advice, missing.Length > 0 && quests.IsStoryTold ? FollowGoal : () => way.Take(StructureTypeEnum.PlayableAreaStructure));
    }

    /// <summary>Leads the player to what is missing, as the quest window does.</summary>
    private void FollowGoal()
    {
        var goal = looseEnds.FindAll().First(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForUniverse);
        looseEnds.Choose(goal);
        atHand.SetOut(goal);
    }
}
