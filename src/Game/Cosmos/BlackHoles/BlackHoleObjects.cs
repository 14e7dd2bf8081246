namespace Quenvell.Game;

/// <summary>Lets black holes notice the player, both in their whole area and close by.</summary>
public sealed class BlackHoleObjects(BlackHoleManager blackHoles) : ISpaceObjects
{
    /// <summary>The area contains all stars around the black hole, and none around another one.</summary>
    private const float AreaRadius = 2200;

    private const float Reach = 380;

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.View != SpaceViewTypeEnum.GalaxySector) yield break;
        foreach (var blackHole in blackHoles.GetDataFromSave())
        {
            if (blackHole.ParentUID != build.UID) continue;
            yield return new(blackHole.UID, GameEntityTypeEnum.SimplifiedBlackHole, blackHole.WorldPosition, AreaRadius);

            // The black hole in the middle of the sector needs no billboard, since the singularity there has one.
            if (blackHole.WorldPosition != Vector3.Zero)
                yield return new(blackHole.UID, GameEntityTypeEnum.SimplifiedBlackHoleBillboardDiegeticDetection, blackHole.WorldPosition, Reach);
        }
    }
}
