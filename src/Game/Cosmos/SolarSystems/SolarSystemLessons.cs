using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>Stops lessons that need a solar system when the player leaves it. These lessons start again when they come back.</summary>
internal sealed class SolarSystemLessons(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private static readonly TutorialTypeEnum[] Lessons = [StarCoreTutorial, ShowPlanetTutorial];

    public void Initialize() => signalBus.Subscribe<BackToGalaxyViewSignal>(OnLeave, lifetime);

    private void OnLeave()
    {
        foreach (var lesson in Lessons) signalBus.Fire(new StopTutorialSignal { TutorialType = lesson });
    }
}
