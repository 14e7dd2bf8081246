namespace Corvamere.Engine;

/// <summary>Something that is seen. It is asked once a frame, after it was added to the <see cref="Stage"/>.</summary>
public interface IDrawSource
{
    void Draw(Frame frame);
}
