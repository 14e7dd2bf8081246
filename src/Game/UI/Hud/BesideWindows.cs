namespace Quenvell.UI;

/// <summary>Lets each part of its container fade while a window covers some of it: it is better gone than cut in half.</summary>
public sealed class BesideWindows : SceneComponent
{
    private const float SecondsToFade = 0.14f;

    /// <summary>In pixels. What a window only touches stays.</summary>
    private const float Touch = 6;

    private WindowsModel _windows = null!;

    public void Init(WindowsModel windows) => _windows = windows;

    protected override void LateUpdated()
    {
        const float Step = GameTime.TickSeconds / SecondsToFade;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is not Widget { Active: true } part) continue;
            part.Alpha = Math.Clamp(part.Alpha + (_windows.Cover(part.ScreenBox.Inset(Touch)) ? -Step : Step), 0, 1);
        }
    }
}
