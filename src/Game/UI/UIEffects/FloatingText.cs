namespace Quenvell.UI;

/// <summary>A short text, with or without an icon, that rises 40 pixels and fades out.</summary>
public sealed class FloatingText : WidgetComponent
{
    internal const float Rise = 40;
    private const double Seconds = 0.9;
    private const float FadePerSecond = 8;

    [Content] private readonly Image _icon = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly GameTime _time = null!;

    /// <summary>The place at which the text disappears.</summary>
    internal Vector2 End { get; private set; }

    /// <summary>Game time in seconds at which the text appears.</summary>
    internal double Begin { get; set; }

    /// <param name="icon">An icon in front of the text, or null.</param>
    /// <param name="end">The place at which the text disappears.</param>
    /// <param name="scale">Size of the text, where 1 is normal. Larger texts stay longer.</param>
    /// <param name="delay">Seconds until the text appears.</param>
    /// <param name="at">The widget to which the text belongs. While the widget is hidden or the text is covered by a window or sign, the text is hidden too. If
    /// null, the text belongs to the world, and fades out when it would cover something more important.</param>
    /// <param name="done">Called when the object can be used again.</param>
    internal void Play(string text, Sprite? icon, Vector2 end, float scale, double delay, Widget? at, Action done)
    {
        var presence = 1f;
        End = end;
        _text.Text = text;
        _icon.Sprite = icon;
        _icon.Active = icon is not null;
        Widget.Active = true;
        Widget.Alpha = 0;
        Widget.Jump(new Vector3(end.X, end.Y + Rise, 0));
        Widget.Scale = new Vector3(scale, scale, 1);
        _tweens.Value(0, 1, Seconds * scale, Move, Widget.Lifetime).After(delay).WhenDone(() =>
        {
            Widget.Active = false;
            done();
        });

        void Move(float part)
        {
            Widget.Position = new Vector3(end.X, end.Y + Rise * (1 - part), 0);
            if (at is null && part > 0 && _room.IsTaken(Widget.ScreenBox, SignRank.Number)) presence = Math.Max(0, presence - FadePerSecond * _time.Delta);
            var isHidden = at is null ? _windows.CoversWorld : !at.ActiveInTree || _windows.IsAnyOver(Widget.ScreenBox) || _room.IsUnderSign(Widget.ScreenBox);
            Widget.Alpha = isHidden ? 0 : presence * (1 - MathF.Pow(part, 6)); // The text stays readable while it rises.
        }
    }
}
