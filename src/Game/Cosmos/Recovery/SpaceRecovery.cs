namespace Quenvell.Game;

/// <summary>
/// What stands in space is spread over several save files, which speak of each other. When one of them is gone, this puts back what
/// the others tell of it, from the large to the small, so that the player can always go on.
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
