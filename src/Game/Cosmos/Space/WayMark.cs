/*
 * Steers an arrow with a sign and a name around the edge of the picture. Init must hand over the
 * models before the first update. Five times a second Updated lets FindGoal choose a target, and
 * in each update it fades the mark and lets PointTo place it, so the arrow follows the camera
 * between searches.
 */
namespace Quenvell.UI;

/// <summary>Points from the side of the picture to the nearest thing that waits for the player, while he can see none. So nobody gets lost between the stars.</summary>
public sealed class WayMark : SceneComponent
{
    private const double SecondsBetweenSearches = 0.2;
    private const float FadePerSecond = 4;

    /// <summary>How far from the middle of the picture it stands: clear of the HUD all around.</summary>
    private static readonly Vector2 Reach = new(470, 290);

    [Content] private readonly Widget _arrow = null!;
    [Content] private readonly Image _sign = null!;
    [Content] private readonly Label _name = null!;

    private SpaceGoals _goals = null!;
    private GameInputModel _input = null!;
    private WindowsModel _windows = null!;
    private TutorialManager _tutorials = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private SpaceGoal? _goal;
    private double _next;

    private Widget Mark => (Widget)Object;

    public void Init(SpaceGoals goals, GameInputModel input, WindowsModel windows, TutorialManager tutorials, Stage stage, GameTime time) =>
        (_goals, _input, _windows, _tutorials, _stage, _time) = (goals, input, windows, tutorials, stage, time);

    protected override void Created() => Mark.Alpha = 0;

    protected override void Updated()
    {
        if (_stage.Main is not { } camera) return;
        if (_time.Elapsed >= _next)
        {
            _next = _time.Elapsed + SecondsBetweenSearches;
            var found = FindGoal(camera.View);
            // Text and sprite change only with the name. When nothing is found they stay, so the
            // mark fades out with its last label.
            if (found is { } next && next.Name != _goal?.Name) (_name.Text, _sign.Sprite) = (next.Name, new NamedSprite(next.Sign));
            _goal = found;
        }

        var isShown = _goal is not null && !_input.IsBlocked && !_windows.CoversWorld && !_tutorials.IsTutorialStarted;
        // At 4 per second a full fade takes a quarter of a second, and the clamp keeps alpha
        // between 0 and 1.
        Mark.Alpha = Math.Clamp(Mark.Alpha + (isShown ? 1 : -1) * FadePerSecond * _time.Delta, 0, 1);
        if (_goal is { } goal) PointTo(goal.Place, camera.View);
    }

    /// <summary>
    /// Landmarks count only when nothing waits. One goal in sight gives null, even if others are
    /// out of sight.
    /// </summary>
    private SpaceGoal? FindGoal(CameraView view)
    {
        var goals = _goals.FindWaiting();
        if (goals.Count == 0) goals = _goals.FindLandmarks();
        var (nearest, shortest, middle) = ((SpaceGoal?)null, float.PositiveInfinity, MiddleOf(view));
        foreach (var goal in goals)
        {
            if (view.Sees(goal.Place, 0)) return null;
            if (Vector3.DistanceSquared(goal.Place, middle) is var distance && distance < shortest) (nearest, shortest) = (goal, distance);
        }

        return nearest;
    }

    /// <summary>Where the camera looks at the plane in which everything lies.</summary>
    private static Vector3 MiddleOf(CameraView view) => view.Position - view.Forward * (view.Position.Y / view.Forward.Y);

    private void PointTo(Vector3 place, CameraView view)
    {
        // Scales the second axis by the tilt of the camera: looking straight down, Forward.Y is -1
        // and the factor 1; flatter views shrink it.
        var way = Vector2.Normalize(MinimapController.WorldToMinimap(place - MiddleOf(view), view.Forward, 1) * new Vector2(1, -view.Forward.Y));
        // The mark moves on an ellipse. Y is negated here and in the angle, so a way of (0, -1)
        // gives (0, 290) and a quarter turn.
        Mark.Position = new Vector3(way.X * Reach.X, -way.Y * Reach.Y, 0);
        _arrow.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(-way.Y, way.X));
    }
}
