using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>What the shader of the interface makes of a quad.</summary>
public enum QuadKind
{
    /// <summary>A rounded rectangle. Shape: radius, border. Extra: strength and height of the sheen, how much the border fades downwards.</summary>
    Surface,

    /// <summary>A shadow or a glow around a rounded rectangle. Shape: radius, -, softness. Extra: 1 to leave its inside out, 1 to add light.</summary>
    Soft,

    /// <summary>A letter or a sign from the atlas. Shape: units of its distances, outline, weight. Extra: its place in the atlas.</summary>
    Sign,

    /// <summary>A part of a ring. Extra: start and length in turns, thickness.</summary>
    Arc,

    /// <summary>A part of the picture that is bound, tinted by the first colour. Shape: radius. Extra: its place in the picture.</summary>
    Picture,
}

/// <summary>
/// All that the interface draws: a rectangle with its looks, as the graphics card gets it (84 bytes).
/// <para>Colours are packed as 0xRRGGBBAA: the first byte in memory is the alpha.</para>
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Quad
{
    /// <summary>Left, top, width, height.</summary>
    public Vector4 Rect;

    /// <summary>Radius, border, softness or weight, <see cref="QuadKind"/>.</summary>
    public Vector4 Shape;

    public Vector4 Extra;

    /// <summary>Left, top, right, bottom: nothing is drawn beyond.</summary>
    public Vector4 Clip;

    /// <summary>Which matrix of <see cref="InterfacePicture.Spaces"/> it lies in; 0 counts pixels of the screen.</summary>
    public float Space;

    public Colour Top;
    public Colour Bottom;

    /// <summary>Of the border or outline.</summary>
    public Colour Edge;

    /// <summary>From how far before each side of the clip it fades: left, top, right, bottom.</summary>
    public Colour Softness;

    internal void Fade(float alpha)
    {
        Top = Top.WithAlpha(Top.Alpha * alpha);
        Bottom = Bottom.WithAlpha(Bottom.Alpha * alpha);
        Edge = Edge.WithAlpha(Edge.Alpha * alpha);
    }
}
