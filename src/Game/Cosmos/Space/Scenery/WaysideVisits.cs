namespace Quenvell.Game;

/// <summary>
/// Wakes the things in a sector that the pilot comes near. They answer like the wonders, but not one right after another. They don't answer while the camera is
/// far away, since the player would hardly see what greets them.
/// </summary>
public sealed class WaysideVisits(World world, GalaxySectorController sector, CameraManager camera, WonderGreeting greeting, GameTime time) : ITickable
{
    private const double SecondsBetweenGreetings = 8;

    /// <summary>Distance at which a thing begins to wake, relative to its size. It is fully awake when the pilot is closer by its whole size.</summary>
    private const float Farthest = 1.5f;

    private const float AwakeEnough = 0.5f;

    private Vector3? _pilot;

    /// <summary>A thing that the pilot was at in the last frame, and its seed.</summary>
    private (DrawnWonder Thing, int Own)? _visited;

    /// <summary>Seed of the thing that has greeted the pilot last.</summary>
    private int _greeter;
    private double _greetedAt = double.NegativeInfinity;

    /// <summary>Must be called once per frame, before the things are drawn.</summary>
    public void Begin() => _pilot = sector.SeenSector is null || camera.IsFarAway ? null : world.FindPlayerPlace();

    /// <summary>Returns how much a thing reacts to the pilot, from 0 to 1.</summary>
    /// <param name="own">The seed of the thing, by which it is recognized.</param>
    public float Wake(in DrawnWonder thing, int own)
    {
        if (_pilot is not { } pilot) return 0;
        var awake = Ease.CubicInOut.At(Math.Clamp(Farthest - Vector3.Distance(pilot.Flat(), Wonder.AboveOf(thing.Place)) / thing.Size, 0, 1));
        if (awake * thing.Shown > AwakeEnough && own != _greeter) _visited = (thing, own);
        return awake;
    }

    /// <summary>Greetings move particles and play sounds, so they don't begin while a frame is drawn.</summary>
    public void Tick()
    {
        if (_visited is not var (thing, own)) return;
        _visited = null;
        if (time.Elapsed - _greetedAt <= SecondsBetweenGreetings) return;
        (_greeter, _greetedAt) = (own, time.Elapsed);
        greeting.Begin(new Wonder(thing));
    }
}
