namespace Quenvell.Game;

/// <summary>
/// Over a sector the player is as large as a star. So he is seen beside what he has come to, and hides neither a newborn star nor a black hole.
/// </summary>
public sealed class PilotBeside(World world, GalaxySectorController sector, GameTime time, SignalBus signalBus) : ITickable
{
    /// <summary>In the middle of something he stands so far aside.</summary>
    private const float Aside = 205;

    /// <summary>From here on he gives way.</summary>
    private const float Reach = 320;

    /// <summary>He stays on the side he has come from until he is so far on the other one.</summary>
    private const float Across = 90;

    private const float SidesPerSecond = 5;

    private readonly Query _things = world.Query<SpaceObject>();
    private bool _isAside;
    private float _side = 1;
    private float _goal = 1;

    public void Tick()
    {
        var way = sector.IsActive && world.Singleton<PlayerCharacterComponentData>() is { Exists: true } player
            ? WayToNearest(world.Get<Transform>(player.Entity).Position)
            : null;
        if (way is null && !_isAside) return;
        ChooseSide(way);
        _isAside = way is not null;
        signalBus.Fire(
            new ModifyPlayerCharacterMonoMovement(
                !_isAside, way is { } near ? CameraGround.Right * Aside * _side * Ease.Smooth.At(1 - near.Length() / Reach) : null));
    }

    /// <summary>1 is the right one.</summary>
    private void ChooseSide(Vector3? way)
    {
        var right = way is { } near ? -Vector3.Dot(near, CameraGround.Right) : 0;
        if (!_isAside) _side = _goal = right < 0 ? -1 : 1;
        else if (right * _goal < -Across) _goal = -_goal;
        _side += Math.Clamp(_goal - _side, -SidesPerSecond * time.Delta, SidesPerSecond * time.Delta);
    }

    /// <summary>Null far from all.</summary>
    private Vector3? WayToNearest(Vector3 place)
    {
        var (nearest, way) = (Reach, (Vector3?)null);
        foreach (var entities in _things)
        {
            foreach (ref readonly var thing in entities.Span<SpaceObject>())
            {
                if (Vector3.Distance(thing.Position, place) is var distance && distance < nearest) (nearest, way) = (distance, thing.Position - place);
            }
        }

        return way;
    }
}
