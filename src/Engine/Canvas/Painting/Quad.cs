using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>How the interface's shader draws a quad.</summary>
public enum QuadKind
{
    /// <summary>A rounded rectangle. Shape: radius, border. Extra: strength and height of the sheen, how much the border fades downwards.</summary>
    Surface,

    /// <summary>A shadow or a glow around a rounded rectangle. Shape: radius, -, softness. Extra: 1 to leave out the inside, 1 to add light.</summary>
    Soft,

    /// <summary>A letter or a sign. Shape: pixels between the smallest and the largest distance, outline, weight. Extra: its part of the atlas.</summary>
    Sign,

    /// <summary>A part of a ring. Extra: start and length in turns, thickness.</summary>
    Arc,

    /// <summary>A part of the run's texture, tinted by the first colour. Shape: radius. Extra: the part of the texture.</summary>
    Picture,
}

/// <summary>
/// A rectangle with its looks, in the format that the graphics card gets (84 bytes). The whole interface is drawn as quads. Colours are packed as 0xRRGGBBAA,
/// so the first byte in memory is the alpha.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Quad
{
    /// <summary>Left, top, width, height.</summary>
    public Vector4 Rect;

    /// <summary>Radius, border, softness or weight, <see cref="QuadKind"/>.</summary>
    public Vector4 Shape;

    public Vector4 Extra;

    /// <summary>Left, top, right and bottom of the area outside which nothing is drawn.</summary>
    public Vector4 Clip;

    /// <summary>Index of the matrix in the run's part of <see cref="InterfacePicture.Spaces"/>. At 0, units are pixels of the screen.</summary>
    public float Space;

    public Colour Top;
    public Colour Bottom;

    /// <summary>Colour of the border or outline.</summary>
    public Colour Edge;

    /// <summary>Width of the strip that fades at each side of the clip: left, top, right, bottom. These are four packed numbers, not a colour.</summary>
    public Colour Softness;

    internal void Fade(float alpha)
    {
        Top = Top.WithAlpha(Top.Alpha * alpha);
        Bottom = Bottom.WithAlpha(Bottom.Alpha * alpha);
        Edge = Edge.WithAlpha(Edge.Alpha * alpha);
    }
}
