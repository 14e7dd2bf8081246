namespace Quenvell.Game;

/// <summary>Lets the player notice the black hole whose area he is in, and come near it.</summary>
public sealed class BlackHoleObjects(BlackHoleManager blackHoles) : ISpaceObjects
{
    /// <summary>All stars of its area lie within, and none of another one.</summary>
    private const float AreaRadius = 2200;

    private const float Reach = 380;

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.View != SpaceViewTypeEnum.GalaxySector) yield break;
        foreach (var blackHole in blackHoles.GetDataFromSave())
        {
            if (blackHole.ParentUID != build.UID) continue;
            yield return new(blackHole.UID, GameEntityTypeEnum.SimplifiedBlackHole, blackHole.WorldPosition, AreaRadius);

            // In the middle stands the singularity.
            if (blackHole.WorldPosition != Vector3.Zero)
                yield return new(blackHole.UID, GameEntityTypeEnum.SimplifiedBlackHoleBillboardDiegeticDetection, blackHole.WorldPosition, Reach);
        }
    }
}
