namespace Corvamere.Engine;

/// <summary>Shows nothing, but asks for every picture, so that faults in drawing come to light without a display.</summary>
public sealed class NullRenderer : IRenderer
{
    public RenderQuality Quality { get; set; } = RenderQuality.High;

    public void Draw(Stage stage, float part) => stage.Gather(part);
}
