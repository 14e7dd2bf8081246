namespace Quenvell.Game;

/// <summary>The first planet is a gift, also for players who leave the lesson about planets.</summary>
internal sealed class FirstPlanet(PlanetManager planets, TutorialManager tutorials)
{
    private const TutorialTypeEnum Lesson = TutorialTypeEnum.PlanetIntroductionTutorial;

    public bool IsFree =>
        tutorials.IsTaught(Lesson) || (!tutorials.IsTutorialDone(Lesson) && planets.GetDataFromSave().TrueForAll(static planet => planet.IsSlot));
}
