namespace Quenvell.Play;

/// <summary>
/// "fly to region", "fly to star site" and "fly to star" fly to the first one. "jump to X Z" moves the player at once. The number "star sites" counts the open
/// ones.
/// </summary>
internal sealed class SpaceWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["fly", "to", "region"] => FlyTo("region", GameEntityTypeEnum.StarburstRegionCenter),
        ["fly", "to", "star", "site"] => FlyTo("star site", GameEntityTypeEnum.PreBuildSimplifiedSolarSystem),
        ["fly", "to", "star"] => FlyTo("star", GameEntityTypeEnum.SimplifiedSolarSystem),
        ["jump", "to", var x, var z] when int.TryParse(x, out var right) && int.TryParse(z, out var up) =>
            new ActStep(play => play.View.Get<CameraModel>().InvokeSetCameraPosition(new Vector3(right, 0, up), 0)),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words) => words switch
    {
        ["star", "sites"] => static game => game.Get<StarSites>().CountOpen(),
        _ => null,
    };

    private static FlyToStep FlyTo(string name, GameEntityTypeEnum kind) => new(name, view => Find(view.Get<World>(), kind));

    private static Vector3? Find(World world, GameEntityTypeEnum kind)
    {
        foreach (var entity in world.Query<SpaceObject>().InOrder())
        {
            if (world.Get<SpaceObject>(entity) is var found && found.GameEntityType == kind) return found.Position;
        }

        return null;
    }
}
