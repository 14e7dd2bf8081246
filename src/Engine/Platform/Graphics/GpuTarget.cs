using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>A picture on the graphics card to which the game can draw.</summary>
internal sealed unsafe class GpuTarget : IDisposable
{
    private const int WrapS = 0x2802;
    private const int WrapT = 0x2803;
    private const int Magnified = 0x2800;
    private const int Shrunk = 0x2801;
    private const int Linear = 0x2601;
    private const int LinearBetweenMipmaps = 0x2703;
    private const int Repeat = 0x2901;
    private const int Clamp = 0x812F;

    private readonly uint _id;
    private readonly uint _depth;
    private readonly GpuSamples? _samples;

    /// <param name="depth">Whether the picture needs a depth buffer.</param>
    /// <param name="smooth">Whether edges are smoothed, if the driver supports this. See <see cref="IsSmooth"/>.</param>
    public GpuTarget(int width, int height, PixelFormat format, bool depth, bool smooth = false)
    {
        (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
        _id = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(_id);
        Texture = Rlgl.LoadTexture(null, Width, Height, format, 1);
        Filter(Texture, repeats: false, mipmaps: false);
        Rlgl.FramebufferAttach(_id, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (depth)
        {
            _depth = Rlgl.LoadTextureDepth(Width, Height, true);
            Rlgl.FramebufferAttach(_id, _depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        }

        Rlgl.DisableFramebuffer();
        if (smooth) _samples = GpuSamples.TryMake(Width, Height);
    }

    public bool IsSmooth => _samples is not null;

    public int Width { get; }

    public int Height { get; }

    public uint Texture { get; }

    public Vector2 Texel => new(1f / Width, 1f / Height);

    public static void Filter(uint texture, bool repeats, bool mipmaps)
    {
        Rlgl.TextureParameters(texture, WrapS, repeats ? Repeat : Clamp);
        Rlgl.TextureParameters(texture, WrapT, repeats ? Repeat : Clamp);
        Rlgl.TextureParameters(texture, Magnified, Linear);
        Rlgl.TextureParameters(texture, Shrunk, mipmaps ? LinearBetweenMipmaps : Linear);
    }

    public void Use()
    {
        if (_samples is null) Rlgl.EnableFramebuffer(_id);
        else _samples.Use();
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Ends the drawing. Afterwards <see cref="Texture"/> has the new picture.</summary>
    public void Finish() => _samples?.MergeInto(_id);

    /// <summary>Starts drawing on top of the finished picture.</summary>
    public void UseFinished()
    {
        Rlgl.EnableFramebuffer(_id);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Unloading the framebuffer also frees its depth buffer.</summary>
    public void Dispose()
    {
        _samples?.Dispose();
        Rlgl.UnloadFramebuffer(_id);
        Rlgl.UnloadTexture(Texture);
    }
}
