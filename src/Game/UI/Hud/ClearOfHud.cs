namespace Quenvell.UI;

/// <summary>
/// Fades out a label in the world while it would cover something more important or reach beyond the screen, or while the HUD hides the thing that it describes.
/// </summary>
public sealed class ClearOfHud : WidgetComponent
{
    private const float FadePerSecond = 6;

    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly HudShade _shade = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    /// <summary>Position of the thing that the label describes.</summary>
    public Vector3? Subject { get; set; }

    /// <summary>The label fades out if it would cover anything for which signs of this rank make way.</summary>
    public SignRank Rank { get; set; } = SignRank.Name;

    /// <summary>Whether another label of the same kind is readable at this place.</summary>
    public bool IsUnderOther { get; set; }

    /// <summary>Whether the label fades out or is invisible.</summary>
    public bool IsHidden { get; private set; }

    /// <summary>Returns whether the label would be unreadable at this place, or cover something more important.</summary>
    public bool IsHiddenAt(in Box box) =>
        _room.IsTaken(box, Rank) || (Rank == SignRank.Name && _room.IsUnderSign(box)) || !new Box(Vector2.Zero, _stage.Screen).Contains(box);

    protected override void Updated()
    {
        var label = Widget;
        IsHidden = IsUnderOther || IsHiddenAt(label.ScreenBox) || (Subject is { } subject && !_shade.Shows(subject));
        label.Alpha = label.Alpha.Toward(IsHidden ? 0 : 1, FadePerSecond * _time.Delta);
    }
}
