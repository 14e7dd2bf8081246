namespace Quenvell.UI;

/// <summary>
/// Fades a label of the world where it would lie on something that goes before it, or over the edge of the screen, where half of it could be read, and while
/// the HUD hides what it tells of.
/// </summary>
public sealed class ClearOfHud : SceneComponent
{
    private const float FadePerSecond = 6;

    private SignRoom _room = null!;
    private HudShade _shade = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;

    /// <summary>Where that is.</summary>
    public Vector3? Subject { get; set; }

    /// <summary>Another one of its kind can be read there.</summary>
    public bool IsUnderOther { get; set; }

    public void Init(SignRoom room, HudShade shade, Stage stage, GameTime time) => (_room, _shade, _stage, _time) = (room, shade, stage, time);

    /// <summary>It could not be read there, or something that goes before it couldn't.</summary>
    public bool IsHiddenAt(in Box box) =>
        _room.IsTaken(box, SignRank.Name) || _room.IsUnderSign(box) || !new Box(Vector2.Zero, _stage.Screen).Contains(box);

    protected override void Updated()
    {
        var label = (Widget)Object;
        var step = FadePerSecond * _time.Delta;
        var isHidden = IsUnderOther || IsHiddenAt(label.ScreenBox) || (Subject is { } subject && !_shade.Shows(subject));
        label.Alpha = Math.Clamp(label.Alpha + (isHidden ? -step : step), 0, 1);
    }
}
