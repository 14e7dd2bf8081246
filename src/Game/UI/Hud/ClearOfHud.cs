namespace Quenvell.UI;

/// <summary>
/// Fades a label of the world where it would lie on something that goes before it, or over the edge of the screen, where half of it could be read.
/// </summary>
public sealed class ClearOfHud : SceneComponent
{
    private const float FadePerSecond = 6;

    private SignRoom _room = null!;
    private GameTime _time = null!;

    public void Init(SignRoom room, GameTime time) => (_room, _time) = (room, time);

    protected override void Updated()
    {
        var label = (Widget)Object;
        var step = FadePerSecond * _time.Delta;
        var isHidden = _room.IsTaken(label.ScreenBox, SignRank.Name) || !IsOnScreen(label);
        label.Alpha = Math.Clamp(label.Alpha + (isHidden ? -step : step), 0, 1);
    }

    private static bool IsOnScreen(Widget label) => label.Canvas?.ScreenBox.Contains(label.ScreenBox) is true;
}
