using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>Shows the player the first free orbit and explains there how a planet is built. The explanation stops when they leave the orbit.</summary>
internal sealed class PlanetLessons(
    PlanetMediator planets, SpaceMediator space, TutorialManager tutorials, SignalBus signalBus,
    Lifetime lifetime) : ITutorialReason, ITutorialPlace, IInitializable
{
    private string _visited = "";

    TutorialStepCustomActionTypeEnum ITutorialPlace.Type => TutorialStepCustomActionTypeEnum.MoveCameraToCurrentPlanet;

    private PlanetData? FreePlace => space.GetCurrentSolarSystem() is { } star
        ? planets.GetDataFromSave().Find(planet => planet.ParentUID == star && planet.IsSlot)
        : null;

    public void Initialize() => signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);

    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (FreePlace is null) return;
        if (!tutorials.IsTutorialDone(ShowPlanetTutorial)) due.Add(ShowPlanetTutorial);
        else if (_visited.Length > 0) due.Add(PlanetIntroductionTutorial);
    }

    Vector3? ITutorialPlace.FindPlace() => FreePlace is { } place ? planets.GetPlanetSlotPosition(place.UID) : null;

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != GameEntityTypeEnum.PlanetSlot) return;
        if (signal.HasEntered)
        {
            _visited = signal.UID;
        }
        else if (signal.UID == _visited)
        {
            _visited = "";

            // This signal also comes when a planet has been built there. The lesson has then reached its aim and goes on.
            if (planets.GetDataFromSave(signal.UID) is { IsSlot: true })
                signalBus.Fire(new StopTutorialSignal { TutorialType = PlanetIntroductionTutorial });
        }
    }
}
