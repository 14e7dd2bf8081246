namespace Quenvell.Game;

/// <summary>Finds the lessons that are due in the view of a sector, from the player's first region to the sites of further stars.</summary>
internal sealed class SpaceLessons(
    SpaceMediator space, StarburstRegionMediator regions, BlackHoleMediator blackHoles, StoryMilestones milestones, TutorialManager tutorials,
    GameTime time) : ITutorialReason
{
    /// <summary>Seconds in which the player can look at the first black hole before a lesson covers it.</summary>
    private const double SecondsToMarvel = 5;

    private double? _arrival;

    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (!space.IsOverSector)
        {
            _arrival = null;
            return;
        }

        _arrival ??= time.Elapsed;
        var hasRegion = regions.GetDataFromSave().Exists(static region => region.StarburstRegionState != StarburstRegionStateEnum.Center);
        var first = hasRegion ? TutorialTypeEnum.BuildingStarTutorial : TutorialTypeEnum.StarburstRegionCenterTutorial;
        if (!tutorials.IsTutorialDone(first))
        {
            if (time.Elapsed - _arrival >= SecondsToMarvel) due.Add(first);
            return;
        }

        if (blackHoles.GetDataFromSave().Exists(static blackHole => blackHole.BlackHoleState > BlackHoleStateEnum.BlackHole))
            due.Add(TutorialTypeEnum.StarburstRegionTutorial);
        if (blackHoles.GetDataFromSave() is { Count: > 0 }) due.Add(TutorialTypeEnum.StarSlotsIntroductionTutorial);
        if (milestones.AreRegionsOpen)
            due.Add(TutorialTypeEnum.StarburstRegionSlotsIntroductionTutorial);
    }
}
