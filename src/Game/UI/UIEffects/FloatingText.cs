namespace Quenvell.UI;

/// <summary>A short text that rises 40 pixels and fades out.</summary>
public sealed class FloatingText : WidgetComponent
{
    private const float Rise = 40;
    private const double Seconds = 0.9;

    [Content] private readonly Label _text = null!;

    [Service] private readonly Tweens _tweens = null!;

    /// <param name="end">The place at which the text disappears.</param>
    /// <param name="at">The widget to which the text belongs, and with which it is hidden.</param>
    /// <param name="done">Called when the object can be used again.</param>
    internal void Play(string text, Vector2 end, Widget at, Action done)
    {
        _text.Text = text;
        Widget.Active = true;
        Widget.Jump(new Vector3(end.X, end.Y + Rise, 0));
        _tweens.Value(0, 1, Seconds, Move, Widget.Lifetime).WhenDone(() =>
        {
            Widget.Active = false;
            done();
        });

        void Move(float part)
        {
            Widget.Position = new Vector3(end.X, end.Y + Rise * (1 - part), 0);
            Widget.Alpha = at.ActiveInTree ? 1 - MathF.Pow(part, 6) : 0; // The text stays readable while it rises.
        }
    }
}
