namespace Corvamere.Engine;

/// <summary>Shows the canvas while it is active.</summary>
internal sealed class CanvasMember : WidgetComponent<Canvas>
{
    [Service] private readonly Canvases _canvases = null!;

    protected override void Enabled() => _canvases.Add(Widget);

    protected override void Disabled() => _canvases.Remove(Widget);
}
