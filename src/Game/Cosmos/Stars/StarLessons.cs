using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>Explains to the player who visits a star what happens to it.</summary>
internal sealed class StarLessons(
    SolarSystemController systems, StarExplosion explosion, TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime)
    : ITutorialReason, ITutorialAction, IInitializable
{
    TutorialStepCustomActionTypeEnum ITutorialAction.Type => TutorialStepCustomActionTypeEnum.ShowStarCoreBillboardDiegetic;

    public void Initialize()
    {
        signalBus.Subscribe<ZoomEndSignal>(Begin, lifetime);
        signalBus.Subscribe<StarStateUpdatedSignal>(Begin, lifetime);
        signalBus.Subscribe<StarCoreSpawnSignal>(Begin, lifetime);
    }

    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        if (systems.ShownStar is not { } star || explosion.IsWatched(star)) yield break;
        if (star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life) yield return StarBuildTutorial;
        if (star.CurrentStarState == StarStateEnum.Life) yield return StarLifeTutorial;
        if (star.CurrentStarState == StarStateEnum.StarCore) yield return StarCoreTutorial;
    }

    void ITutorialAction.Run(TutorialStepSO step)
    {
        if (systems.ShownStar is { } star) signalBus.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = star.StarUID });
    }

    private void Begin()
    {
        var due = tutorials.IsTutorialStarted ? None : FindDue().FirstOrDefault(lesson => !tutorials.IsTutorialDone(lesson));
        if (due != None) signalBus.Fire(new TutorialSignal(due));
    }
}
