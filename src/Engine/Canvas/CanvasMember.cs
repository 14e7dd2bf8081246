namespace Corvamere.Engine;

/// <summary>Shows the canvas while it is active.</summary>
internal sealed class CanvasMember : SceneComponent
{
    private Canvases _canvases = null!;

    internal void Init(Canvases canvases) => _canvases = canvases;

    protected override void Enabled() => _canvases.Add((Canvas)Object);

    protected override void Disabled() => _canvases.Remove((Canvas)Object);
}
