namespace Quenvell.UI;

/// <summary>A short text, with or without an icon, that rises 40 pixels and fades out.</summary>
public sealed class FloatingText : WidgetComponent
{
    internal const float Rise = 40;
    private const double Seconds = 0.9;

    [Content] private readonly Image _icon = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly Tweens _tweens = null!;

    /// <param name="icon">An icon in front of the text, or null.</param>
    /// <param name="end">The place at which the text disappears.</param>
    /// <param name="scale">Size of the text, where 1 is normal. Larger texts stay longer.</param>
    /// <param name="at">The widget to which the text belongs, and with which it is hidden. Null for a place in the world.</param>
    /// <param name="done">Called when the object can be used again.</param>
    internal void Play(string text, Sprite? icon, Vector2 end, float scale, Widget? at, Action done)
    {
        _text.Text = text;
        _icon.Sprite = icon;
        _icon.Active = icon is not null;
        Widget.Active = true;
        Widget.Jump(new Vector3(end.X, end.Y + Rise, 0));
        Widget.Scale = new Vector3(scale, scale, 1);
        _tweens.Value(0, 1, Seconds * scale, Move, Widget.Lifetime).WhenDone(() =>
        {
            Widget.Active = false;
            done();
        });

        void Move(float part)
        {
            Widget.Position = new Vector3(end.X, end.Y + Rise * (1 - part), 0);
            Widget.Alpha = at is { ActiveInTree: false } ? 0 : 1 - MathF.Pow(part, 6); // The text stays readable while it rises.
        }
    }
}
