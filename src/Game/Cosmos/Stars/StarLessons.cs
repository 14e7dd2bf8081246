using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>Explains the life of a star to the player: the one that they visit, or their first one while they see the whole sector.</summary>
internal sealed class StarLessons(SpaceMediator space, StarMediator stars, StarExplosion explosion) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if ((space.ShownStar ?? (space.IsOverSector ? stars.GetFirstStarData() : null)) is not { } star || explosion.IsWatched(star)) return;
        if (star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life) due.Add(StarBuildTutorial);
        if (star.CurrentStarState == StarStateEnum.Life) due.Add(StarLifeTutorial);
        if (star.CurrentStarState == StarStateEnum.StarCore && space.ShownStar == star) due.Add(StarCoreTutorial);
    }
}
