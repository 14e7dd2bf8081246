namespace Quenvell.UI;

/// <summary>Fades a label of the world while it would slip behind the HUD or over the edge of the screen, where half of it could be read.</summary>
public sealed class ClearOfHud : SceneComponent
{
    private const float FadePerSecond = 6;

    private HudParts _parts = null!;
    private GameTime _time = null!;

    public void Init(HudParts parts, GameTime time) => (_parts, _time) = (parts, time);

    protected override void Updated()
    {
        var label = (Widget)Object;
        var step = FadePerSecond * _time.Delta;
        label.Alpha = Math.Clamp(label.Alpha + (_parts.Cover(label.ScreenBox) || !IsOnScreen(label) ? -step : step), 0, 1);
    }

    private static bool IsOnScreen(Widget label) => label.Canvas?.ScreenBox.Contains(label.ScreenBox) is true;
}
