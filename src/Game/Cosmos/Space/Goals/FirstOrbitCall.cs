namespace Quenvell.Game;

/// <summary>Calls the player, wherever he is, when the star has burned out that his first planet will circle. Who is beside it sees that himself.</summary>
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
