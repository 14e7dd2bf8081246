namespace Corvamere.Engine;

/// <summary>Draws the stage. The host calls it once per frame.</summary>
public interface IRenderer
{
    RenderQuality Quality { get; set; }

    /// <summary>Draws the world at a moment between the last two ticks. <paramref name="part"/> is 0 at the earlier tick and 1 at the later one.</summary>
    void Draw(Stage stage, float part);
}
