namespace Corvamere.Engine;

/// <summary>Shows the canvas while it is active.</summary>
internal sealed class CanvasMember : WidgetComponent<Canvas>
{
    private Canvases _canvases = null!;

    internal void Init(Canvases canvases) => _canvases = canvases;

    protected override void Enabled() => _canvases.Add(Widget);

    protected override void Disabled() => _canvases.Remove(Widget);
}
