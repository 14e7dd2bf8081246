namespace Quenvell.Game;

/// <summary>
/// Small arrows that run over the ground from a beginner who rests to where his mission is worked on, since all directions look equally full to him. The way
/// home has an arrow of its own. None lies half under a sign.
/// </summary>
public sealed class PlayerWayController : DrawnComponent
{
    /// <summary>Whoever has reached it knows the signpost.</summary>
    private const int KnowingLevel = 10;

    private const double SecondsToRest = 0.8;
    private const float ComingPerSecond = 1.2f, GoingPerSecond = 0.5f;

    /// <summary>From the player to the first arrow, between two of them, and from the last one to what they lead to.</summary>
    private const float Begin = 22, Step = 11, End = 16;
    private const float Longest = 130;
    private const float Radius = 5;

    /// <summary>From the faint arrow that leads home to the golden one.</summary>
    private const float Boldness = 0.6f;

    /// <summary>Of the light that runs along, in arrows a second and between two lights.</summary>
    private const float Speed = 6, Gap = 7;

    private static readonly Vector3 Colour = Light.FromColour(0xFFC65C) * 1.3f;

    private GuidedWay _way = null!;
    private ExperienceManager _experience = null!;
    private GameECSViewsManager _views = null!;
    private TutorialManager _tutorials = null!;
    private Limelight _limelight = null!;
    private SignRoom _room = null!;
    private GameTime _time = null!;
    private Material _arrow = null!;
    private Vector3 _place;
    private Vector3 _goal;
    private double _restsSince;
    private float _presence;

    public void Init(
        GuidedWay way, ExperienceManager experience, GameECSViewsManager views, TutorialManager tutorials, Limelight limelight, SignRoom room,
        GameTime time, RenderAssets assets)
    {
        (_way, _experience, _views, _tutorials) = (way, experience, views, tutorials);
        (_limelight, _room, _time, _arrow) = (limelight, room, time, assets.Material("Player/Arrow"));
    }

    public override void Draw(Frame frame)
    {
        if (_presence <= 0) return;
        var player = Object.DrawnPose(frame.Part).Position with { Y = 0.4f };
        var way = (_goal - player) with { Y = 0 };
        var distance = way.Length();
        var ahead = way / Math.Max(distance, 1);
        var last = Math.Min(distance - End, Longest);
        for (var (at, i) = (Begin, 0); at < last; at += Step, i++)
        {
            var place = player + ahead * at;
            if (_room.IsTaken(BoxOf(place, frame.View), SignRank.Name)) continue;
            var behind = (frame.Clock * Speed - i) % Gap;
            var light = MathF.Exp(-0.5f * (behind < 0 ? behind + Gap : behind));
            var fade = Math.Min(1, (last - at) / Step) * (1 - at / (Longest + Step));
            var strength = _presence * fade * (0.35f + 0.65f * light);
            frame.Add(_arrow, Mesh.Quad, Instance.Mark(place, Radius, Colour, strength, 0, new Vector4(ahead.X, ahead.Z, Boldness, 0)));
        }
    }

    private static Box BoxOf(Vector3 arrow, in CameraView view)
    {
        var middle = view.ToScreen(arrow);
        var size = 2 * Vector2.Distance(view.ToScreen(arrow + view.Right * Radius), middle);
        return Box.Around(middle, size, size);
    }

    protected override void Updated()
    {
        var place = Object.WorldPosition with { Y = 0 };
        if (Vector3.DistanceSquared(place, _place) > 0.01f) _restsSince = _time.Elapsed;
        _place = place;
        var isWanted = _experience.CurrentPlayerLevel < KnowingLevel && _views.CurrentLayerType != LayerTypeEnum.Space && !_tutorials.IsTutorialStarted
            && _limelight.IsFree && _way.Goal is { Leave: null } goal && goal.Place != Vector3.Zero;
        if (isWanted) _goal = _way.Goal!.Value.Place;
        var rests = isWanted && _time.Elapsed - _restsSince > SecondsToRest;
        _presence = Math.Clamp(_presence + (rests ? ComingPerSecond : -GoingPerSecond * (isWanted ? 1 : 4)) * _time.Delta, 0, 1);
    }
}
