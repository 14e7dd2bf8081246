namespace Corvamere.Engine;

/// <summary>Something that is seen. It is asked once a frame, after it was added to the <see cref="Stage"/>.</summary>
public interface IDrawSource
{
    /// <summary>It is asked after the others, because it shows what they note while they draw.</summary>
    bool ComesLast => false;

    void Draw(Frame frame);
}
