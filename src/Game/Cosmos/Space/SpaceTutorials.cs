/*
 * Yields the tutorials that are due in the sector view and nothing in other views. Until the first
 * lesson is done it comes alone; afterwards those for black holes and further stars are checked
 * independently, so several can be due together.
 */
namespace Quenvell.Game;

/// <summary>What the player learns over the sector, from the first region that he opens to the places of further stars.</summary>
internal sealed class SpaceTutorials(
    SpaceMediator space, StarburstRegionMediator regions, BlackHoleMediator blackHoles, QuestMediator quests, TutorialManager tutorials) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        if (space.GetCurrentSpaceViewType() != SpaceViewTypeEnum.GalaxySector) yield break;
        // One region in a state other than Center is enough to switch the first lesson to building
        // a star.
        var hasRegion = regions.GetDataFromSave().Exists(static region => region.StarburstRegionState != StarburstRegionStateEnum.Center);
        var first = hasRegion ? TutorialTypeEnum.BuildingStarTutorial : TutorialTypeEnum.StarburstRegionCenterTutorial;
        if (!tutorials.IsTutorialDone(first))
        {
            yield return first;
            yield break;
        }

        // Compares by the numeric order of the states, so reordering that enum changes when this
        // is due.
        if (blackHoles.GetDataFromSave().Exists(static blackHole => blackHole.BlackHoleState > BlackHoleStateEnum.BlackHole)) yield return TutorialTypeEnum.StarburstRegionTutorial;
        if (blackHoles.GetDataFromSave() is { Count: > 0 }) yield return TutorialTypeEnum.StarSlotsIntroductionTutorial;
        if (quests.GetMissionByType(MissionIDTypeEnum.Quest012Mission01) is { IsCompleted: true })
            yield return TutorialTypeEnum.StarburstRegionSlotsIntroductionTutorial;
    }
}
