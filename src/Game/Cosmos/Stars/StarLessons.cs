using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>Explains to the player what happens to a star: the one that he visits, or from afar his first one.</summary>
internal sealed class StarLessons(SolarSystemController systems, GalaxySectorController sectors, StarMediator stars, StarExplosion explosion) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        if ((systems.ShownStar ?? (sectors.IsActive ? stars.GetFirstStarData() : null)) is not { } star || explosion.IsWatched(star)) yield break;
        if (star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life) yield return StarBuildTutorial;
        if (star.CurrentStarState == StarStateEnum.Life) yield return StarLifeTutorial;
        if (star.CurrentStarState == StarStateEnum.StarCore && systems.ShownStar == star) yield return StarCoreTutorial;
    }
}
