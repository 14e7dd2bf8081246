namespace Quenvell.Game;

/// <summary>
/// Over a sector the player is as large as a star. So he is seen beside what he has come to, and hides neither a newborn star nor a black hole. Where planets
/// circle he steps back out of their way as soon as he rests, and has the whole system before him.
/// </summary>
public sealed class PilotBeside(
    World world, GalaxySectorController sector, SystemEdge systems, Stage stage, GameTime time, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>In the middle of something he stands so far aside.</summary>
    private const float Aside = 205;

    /// <summary>From here on he gives way.</summary>
    private const float Reach = 320;

    /// <summary>He stays on the side he has come from until he is so far on the other one.</summary>
    private const float Across = 90;

    /// <summary>Outside the outermost planet.</summary>
    private const float BeyondPlanets = 115;

    /// <summary>Who moves less in a second rests.</summary>
    private const float SlowPace = 60;

    /// <summary>As a part of the way to the camera: farther aside one would look for him at the edge of the picture.</summary>
    private const float Farthest = 0.3f;

    private const float GlideHalfLife = 0.12f;

    /// <summary>Before one view fades into the next he is where he will be in that one, and stays there so long, or he would be seen twice.</summary>
    private const float LeavingHalfLife = 0.04f;
    private const float SecondsToStay = 0.35f;

    /// <summary>He steps back to one side of the system, and as a part of that before it, where the screen is free.</summary>
    private const float Before = 0.45f;

    private readonly Query _things = world.Query<SpaceObject>();
    private Vector3 _place;
    private Vector3 _shift; // As a part of the way to the camera, so that he stays where he is on the screen while that comes and goes.
    private float _side = 1;
    private float _stay;
    private bool _isOverSector;
    private bool _isLeaving;
    private bool _isAside;

    public void Initialize() => signalBus.Subscribe<SpaceActivateLayerSignal>(
        signal => _isLeaving = signal.SpaceViewToShow != SpaceViewTypeEnum.GalaxySector, lifetime);

    public void Tick()
    {
        if (sector.IsActive != _isOverSector) (_isOverSector, _stay) = (sector.IsActive, SecondsToStay);
        if (!_isOverSector && !_isAside) return;
        if (stage.Main is not { } camera || new Ray(camera.View.Position, camera.View.Forward).AtHeight(0) is not { } centre) return;
        var distance = Vector3.Distance(camera.View.Position, centre);
        var goal = _isOverSector && !_isLeaving && world.FindPlayerPlace() is { } player
            ? FindShift(player).AtMost(Farthest * distance) / distance
            : Vector3.Zero;
        _stay -= time.Delta;
        if (_stay <= 0) _shift = Vector3.Lerp(goal, _shift, MathF.Pow(0.5f, time.Delta / (_isLeaving ? LeavingHalfLife : GlideHalfLife)));
        if (goal == Vector3.Zero && _shift.Length() * distance < 1) _shift = Vector3.Zero;
        if (_shift == Vector3.Zero && !_isAside) return;
        _isAside = _shift != Vector3.Zero;
        signalBus.Fire(new ModifyPlayerCharacterMonoMovement(!_isAside, _isAside ? _shift * distance : null));
    }

    private Vector3 FindShift(Vector3 place)
    {
        var isResting = Vector3.Distance(place, _place) < SlowPace * time.Delta;
        _place = place;
        if (FindNearest(place) is not { } thing) return Vector3.Zero;
        var way = (thing.Position - place) with { Y = 0 };
        ChooseSide(-Vector3.Dot(way, CameraGround.Right));
        return isResting && way.Length() < thing.Radius && systems.RadiusFromAfar(thing.UID) is > 0 and var radius
            ? way + (CameraGround.Right * _side - CameraGround.Ahead * Before).Direction() * (radius + BeyondPlanets)
            : CameraGround.Right * Aside * _side * Ease.Smooth.At(1 - way.Length() / Reach);
    }

    /// <summary>1 is the right one.</summary>
    private void ChooseSide(float right)
    {
        if (!_isAside) _side = right < 0 ? -1 : 1;
        else if (right * _side < -Across) _side = -_side;
    }

    /// <summary>Null far from all.</summary>
    private SpaceObject? FindNearest(Vector3 place)
    {
        var (nearest, found) = (Reach, (SpaceObject?)null);
        foreach (var entities in _things)
        {
            foreach (ref readonly var thing in entities.Span<SpaceObject>())
            {
                if (Vector3.Distance(thing.Position, place) is var distance && distance < nearest) (nearest, found) = (distance, thing);
            }
        }

        return found;
    }
}
