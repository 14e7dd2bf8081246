namespace Corvamere.Engine;

/// <summary>Shows nothing, but still gathers every frame, so that errors in drawing are found without a display.</summary>
public sealed class NullRenderer : IRenderer
{
    public RenderQuality Quality { get; set; } = RenderQuality.High;

    public void Draw(Stage stage, float part) => stage.Gather(part);
}
