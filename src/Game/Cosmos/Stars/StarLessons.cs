using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>Explains the star that the player visits. While they see the whole sector, it explains the life of their first one.</summary>
internal sealed class StarLessons(SpaceMediator space, StarMediator stars, StarExplosion explosion) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if ((space.ShownStar ?? (space.IsOverSector ? stars.GetFirstStarData() : null)) is not { } star || explosion.IsWatched(star)) return;
        if (star.CurrentStarState == StarStateEnum.Life) due.Add(StarLifeTutorial);
        if (space.ShownStar != star) return;
        if (star.CurrentStarState == StarStateEnum.Build) due.Add(StarBuildTutorial);
        if (star.CurrentStarState == StarStateEnum.StarCore) due.Add(StarCoreTutorial);
    }
}
