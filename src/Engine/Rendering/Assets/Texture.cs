namespace Corvamere.Engine;

/// <summary>How the pixels of a texture are stored.</summary>
public enum TextureFormat
{
    /// <summary>Four bytes a pixel.</summary>
    Rgba8,

    /// <summary>Four half floats a pixel: for noise that bends other noise, and for light.</summary>
    Rgba16Float,

    /// <summary>One byte a pixel.</summary>
    Grey8,
}

/// <summary>A picture that shaders read. Change the pixels and call <see cref="Changed"/>, and the next frame shows it.</summary>
public class Texture(int width, int height, TextureFormat format, byte[]? pixels)
{
    public int Width { get; protected set; } = width;

    public int Height { get; protected set; } = height;

    public TextureFormat Format { get; } = format;

    /// <summary>Rows from the top, or null while there is nothing but what the graphics card draws.</summary>
    public byte[]? Pixels { get; } = pixels;

    /// <summary>Goes on behind its edges instead of stretching them.</summary>
    public bool Repeats { get; init; }

    /// <summary>Keeps smaller copies for what is far away.</summary>
    public bool HasMipmaps { get; init; }

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public void Changed() => Version++;
}
