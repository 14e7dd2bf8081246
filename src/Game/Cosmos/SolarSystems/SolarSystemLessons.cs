using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>What is explained in a solar system can only be seen there. Who leaves it hears it when he is back.</summary>
internal sealed class SolarSystemLessons(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private static readonly TutorialTypeEnum[] Lessons = [StarCoreTutorial, ShowPlanetTutorial];

    public void Initialize() => signalBus.Subscribe<BackToGalaxyViewSignal>(OnLeave, lifetime);

    private void OnLeave()
    {
        foreach (var lesson in Lessons) signalBus.Fire(new StopTutorialSignal { TutorialType = lesson });
    }
}
