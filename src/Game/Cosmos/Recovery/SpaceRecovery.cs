namespace Quenvell.Game;

/// <summary>
/// Space is saved in several files. If one is lost, this restores as much of it as the other files tell, so that the player can always go on.
/// </summary>
internal sealed class SpaceRecovery(LostRegions regions, LostStars stars, LostPlanets planets) : IInitializable
{
    public void Initialize()
    {
        stars.RestoreStructures();
        regions.Restore();
        stars.Restore();
        planets.Restore();
    }
}
