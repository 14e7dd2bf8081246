namespace Quenvell.Game;

/// <summary>Finds the lessons that are due in the view of a sector, from the player's first region to the sites of further stars.</summary>
internal sealed class SpaceLessons(
    SpaceMediator space, StarburstRegionMediator regions, BlackHoleMediator blackHoles, StoryMilestones milestones, TutorialManager tutorials)
    : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (!space.IsOverSector) return;
        var hasRegion = regions.GetDataFromSave().Exists(static region => region.StarburstRegionState != StarburstRegionStateEnum.Center);
        var first = hasRegion ? TutorialTypeEnum.BuildingStarTutorial : TutorialTypeEnum.StarburstRegionCenterTutorial;
        if (!tutorials.IsTutorialDone(first))
        {
            due.Add(first);
            return;
        }

        if (blackHoles.GetDataFromSave().Exists(static blackHole => blackHole.BlackHoleState > BlackHoleStateEnum.BlackHole))
            due.Add(TutorialTypeEnum.StarburstRegionTutorial);
        if (blackHoles.GetDataFromSave() is { Count: > 0 }) due.Add(TutorialTypeEnum.StarSlotsIntroductionTutorial);
        if (milestones.AreRegionsOpen) due.Add(TutorialTypeEnum.StarburstRegionSlotsIntroductionTutorial);
    }
}
