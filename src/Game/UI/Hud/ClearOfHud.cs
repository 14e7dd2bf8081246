namespace Quenvell.UI;

/// <summary>Fades a label of the world while it would slip behind the HUD or a billboard, or over the edge of the screen, where half of it could be read.</summary>
public sealed class ClearOfHud : SceneComponent
{
    private const float FadePerSecond = 6;

    private HudParts _parts = null!;
    private OpenBillboards _billboards = null!;
    private GameTime _time = null!;

    public void Init(HudParts parts, OpenBillboards billboards, GameTime time) => (_parts, _billboards, _time) = (parts, billboards, time);

    protected override void Updated()
    {
        var label = (Widget)Object;
        var step = FadePerSecond * _time.Delta;
        var isHidden = _parts.Cover(label.ScreenBox) || _billboards.Cover(label.ScreenBox) || !IsOnScreen(label);
        label.Alpha = Math.Clamp(label.Alpha + (isHidden ? -step : step), 0, 1);
    }

    private static bool IsOnScreen(Widget label) => label.Canvas?.ScreenBox.Contains(label.ScreenBox) is true;
}
