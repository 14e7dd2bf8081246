namespace Quenvell.UI;

/// <summary>Fades out each part of its container while a window covers some of it, since a part that is cut in half looks bad.</summary>
public sealed class BesideWindows : SceneComponent
{
    private const float SecondsToFade = 0.14f;

    /// <summary>Overlap in pixels that is allowed.</summary>
    private const float Touch = 6;

    [Service] private readonly WindowsModel _windows = null!;

    protected override void LateUpdated()
    {
        const float Step = GameTime.TickSeconds / SecondsToFade;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is not Widget { Active: true } part) continue;
            part.Alpha = Math.Clamp(part.Alpha + (_windows.IsAnyOver(part.ScreenBox.Inset(Touch)) ? -Step : Step), 0, 1);
        }
    }
}
