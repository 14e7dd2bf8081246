namespace Corvamere.Engine;

public enum TextureFormat
{
    /// <summary>Four bytes per pixel.</summary>
    Rgba8,

    /// <summary>Four half-precision numbers per pixel, for light, and for noise that distorts other noise.</summary>
    Rgba16Float,

    /// <summary>One byte per pixel.</summary>
    Grey8,
}

/// <summary>A picture that shaders read. After changing the pixels, call <see cref="Changed"/> to update the next frame.</summary>
public class Texture(int width, int height, TextureFormat format, byte[]? pixels)
{
    public int Width { get; protected set; } = width;

    public int Height { get; protected set; } = height;

    public TextureFormat Format { get; } = format;

    /// <summary>The pixels, row by row from the top. Null if only the graphics card has them.</summary>
    public byte[]? Pixels { get; } = pixels;

    /// <summary>Whether the texture repeats beyond its edges. Otherwise its border pixels are stretched.</summary>
    public bool Repeats { get; init; }

    /// <summary>Whether there are smaller copies for distant surfaces.</summary>
    public bool HasMipmaps { get; init; }

    /// <summary>Increases with every change.</summary>
    public int Version { get; private set; }

    public void Changed() => Version++;
}
