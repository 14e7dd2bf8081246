namespace Corvamere.Engine;

/// <summary>Draws the stage. The host calls it once a frame.</summary>
public interface IRenderer
{
    RenderQuality Quality { get; set; }

    /// <summary>Draws the world between the last two ticks; the part says where.</summary>
    void Draw(Stage stage, float part);
}
