namespace Quenvell.Game;

/// <summary>Tells the player that the star for their first planet has burned out, unless they are there and see it.</summary>
public sealed class FirstOrbitCall(SpareGoals spare, StarMediator stars, SpaceMediator space, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize() => signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, lifetime);

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState != StarStateEnum.StarCore || stars.GetDataFromSave(signal.GUID) is not { } star) return;
        if (spare.IsForFirstPlanet(star) && space.GetCurrentSolarSystem() != star.StarUID)
            signalBus.Fire(new TriumphSignal("ROOM FOR A PLANET", $"{stars.GetStarName(star.NameIndex)} has burned out", "Choose what remains of it"));
    }
}
