namespace Quenvell.Game;

/// <summary>
/// In the view of a sector, the pilot is as large as a star and would cover it. This shows the pilot beside the place of the player. While the player rests at
/// a star with planets, the pilot moves out of the planets' way, and at a sight to its edge. A black hole slowly draws them round it, up to its card.
/// </summary>
public sealed class PilotBeside(
    World world, SpaceMediator space, SystemEdge systems, BlackHoleMediator blackHoles, PlayerOnScreen pilot, OpenBillboards cards,
    Stage stage, GameTime time, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>From farther away, the pilot looks smaller, since they would cover whole solar systems.</summary>
    public const float FullSizeUpTo = 3500;

    /// <summary>Distance to one side if the player is exactly at the place of a thing.</summary>
    private const float Aside = 205;

    /// <summary>Distance from a thing at which the pilot begins to move aside.</summary>
    private const float Reach = 320;

    /// <summary>The pilot changes sides only when the player is this far on the other side.</summary>
    private const float Across = 90;

    /// <summary>Distance of the pilot from the outermost planet.</summary>
    private const float BeyondPlanets = 115;

    /// <summary>A player who moves slower than this rests. In world units per second.</summary>
    private const float SlowPace = 60;

    /// <summary>Greatest distance to one side, relative to that of the camera. Beyond it, the pilot would be at the edge of the picture.</summary>
    private const float Farthest = 0.3f;

    private const float GlideHalfLife = 0.12f;

    /// <summary>
    /// How far ahead on their way round a black hole the pilot aims, in radians. With the glide above, they need half a minute for a turn, as the matter does.
    /// </summary>
    private const float Drift = 0.036f;

    /// <summary>Seconds in which one view fades into the next. The pilot stays where they are on the screen, since the fade would show them twice.</summary>
    private const float SecondsToStay = 0.35f;

    /// <summary>
    /// The next view appears within this time after it was announced. The pilot stays where they are from then on, since a moving pilot would glide on during
    /// the fade.
    /// </summary>
    private const float SecondsToNextView = 1;

    /// <summary>How far the pilot stands in front of a solar system, relative to the distance to one side. The screen is free there.</summary>
    private const float Before = 0.45f;

    private readonly Query _things = world.Query<SpaceObject>();
    private Vector3 _place;
    private Vector3 _shift; // Relative to the distance of the camera, so that the pilot keeps their place on the screen during a zoom.
    private float _side = 1;
    private float _turn = 1; // 1 or -1: the way round a black hole.
    private float _stay;
    private bool _isOverSector;
    private bool _isResting;
    private bool _isAside;
    private float _growth = 1;

    /// <summary>
    /// Returns how much larger the pilot is drawn than from <see cref="FullSizeUpTo"/>. They look smaller all the same, but are easy to find.
    /// </summary>
    /// <param name="distance">Distance of the camera.</param>
    public static float GrowthAt(float distance) => MathF.Pow(Math.Max(1, distance / FullSizeUpTo), 0.65f);

    public void Initialize() => signalBus.Subscribe<SpaceActivateLayerSignal>(() => _stay = SecondsToNextView, lifetime);

    public void Tick()
    {
        if (space.IsOverSector != _isOverSector) (_isOverSector, _stay) = (space.IsOverSector, SecondsToStay);
        if (!_isOverSector && !_isAside) return;
        if (stage.Main is not { View: var view } || view.FindMiddle() is not { } centre) return;
        var distance = Vector3.Distance(view.Position, centre);
        _growth = GrowthAt(distance);
        var goal = _isOverSector && world.FindPlayerPlace() is { } player
            ? Within(Farthest * distance, FindShift(player, distance, view)) / distance
            : Vector3.Zero;
        _stay -= time.Delta;
        if (_stay <= 0) _shift = _shift.Glide(goal, time.Delta / GlideHalfLife);
        if (goal == Vector3.Zero && _shift.Length() * distance < 1) _shift = Vector3.Zero;
        if (_shift == Vector3.Zero && !_isAside) return;
        _isAside = _shift != Vector3.Zero;
        signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: false, MovementOffset: null, _shift * distance));
    }

    private Vector3 FindShift(Vector3 place, float distance, in CameraView view)
    {
        _isResting = Vector3.Distance(place, _place) < SlowPace * time.Delta;
        _place = place;
        if (FindNearest(place) is not { } thing)
        {
            return Vector3.Zero;
        }

        var way = (thing.Position - place).Flat();
        if (_isResting && blackHoles.GetDataFromSave(thing.UID) is not null) return Circle(place, way, _shift * distance, view);
        return _isResting && way.Length() < thing.Radius && systems.RadiusFromAfar(thing.UID) is > 0 and var radius
            ? ShiftBeside(way, radius + BeyondPlanets * _growth)
            : CameraGround.Right * ChooseSide(way) * Aside * _growth * Ease.Smooth.At(1 - way.Length() / (Reach * _growth));
    }

    /// <summary>
    /// Returns the next shift on the way round a black hole. Before a card the pilot turns back, since it would have to make way for them, and its buttons
    /// would slip away from under the pointer.
    /// </summary>
    /// <param name="way">From the player to the black hole.</param>
    private Vector3 Circle(Vector3 player, Vector3 way, Vector3 shift, in CameraView view)
    {
        var (right, ahead) = (Vector3.Dot(shift - way, CameraGround.Right), Vector3.Dot(shift - way, CameraGround.Ahead));
        _side = right < 0 ? -1 : 1; // The pilot stays there when the player flies on.
        var (sin, cos) = MathF.SinCos(MathF.Atan2(ahead, right) + Drift * _turn);
        var next = way + (CameraGround.Right * cos + CameraGround.Ahead * sin) * Aside * _growth;
        if (!cards.IsAnyOver(BodyAfter(player + shift, player + next, view))) return next;
        _turn = -_turn;
        return shift;
    }

    /// <summary>Returns the shift to a place beside a large thing and a little in front of it.</summary>
    /// <param name="way">From the player to the middle of the thing.</param>
    private Vector3 ShiftBeside(Vector3 way, float distance) =>
        way + (CameraGround.Right * ChooseSide(way) - CameraGround.Ahead * Before).Direction() * distance;

    /// <summary>Returns where the pilot will be on the screen after they have moved from one place to another.</summary>
    private Box BodyAfter(Vector3 from, Vector3 to, in CameraView view)
    {
        var way = view.ToPicture(to) - view.ToPicture(from);
        return pilot.Body.Moved(way.X, way.Y);
    }

    /// <summary>Shortens a shift, first the part that leads down the picture. When the camera is close, the pilot is then at half its height.</summary>
    private static Vector3 Within(float reach, Vector3 shift)
    {
        var right = Math.Clamp(Vector3.Dot(shift, CameraGround.Right), -reach, reach);
        var room = MathF.Sqrt(reach * reach - right * right);
        return CameraGround.Right * right + CameraGround.Ahead * Math.Clamp(Vector3.Dot(shift, CameraGround.Ahead), -room, room);
    }

    /// <summary>Returns 1 for the right side of a thing and -1 for the left.</summary>
    private float ChooseSide(Vector3 way)
    {
        var right = -Vector3.Dot(way, CameraGround.Right);
        if (!_isAside) _side = right < 0 ? -1 : 1;
        else if (right * _side < -Across * _growth) _side = -_side;
        return _side;
    }

    /// <summary>Returns null if nothing is near.</summary>
    private SpaceObject? FindNearest(Vector3 place)
    {
        var nearest = Reach * _growth;
        SpaceObject? found = null;
        foreach (ref readonly var thing in _things.Each<SpaceObject>())
        {
            if (Vector3.Distance(thing.Position, place) is var distance && distance < nearest) (nearest, found) = (distance, thing);
        }

        return found;
    }
}
