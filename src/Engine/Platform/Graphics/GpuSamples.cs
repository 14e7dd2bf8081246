/*
 * Holds a framebuffer whose colour and depth have four samples per pixel, for a GpuTarget that
 * wants smooth edges. TryMake is the way in and returns null if a driver function is missing or
 * the framebuffer is incomplete; the target then draws without it. Drawing goes between Use and
 * MergeInto, and only MergeInto makes the result readable, by copying it to an ordinary
 * framebuffer.
 */
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>
/// A picture with several samples per pixel, which smooths the edges of solids. The graphics library doesn't support this, so the functions are loaded from the
/// driver.
/// </summary>
internal sealed unsafe class GpuSamples : IDisposable
{
    private const int Samples = 4;
    private const int Renderbuffer = 0x8D41;
    private const int FourHalves = 0x881A;
    private const int Depth24 = 0x81A6;
    private const int ReadFramebuffer = 0x8CA8;
    private const int DrawFramebuffer = 0x8CA9;
    private const int ColourBits = 0x4000;
    private const int Nearest = 0x2600;

    /// <summary>
    /// The functions are looked up once, when the static fields are initialized. On Windows the
    /// lookup needs a current OpenGL context, so the window must exist before this class is used.
    /// </summary>
    private static readonly delegate* unmanaged<int, uint, void> Bind = (delegate* unmanaged<int, uint, void>)Find("glBindRenderbuffer");
    private static readonly delegate* unmanaged<int, uint*, void> Delete = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
    private static readonly delegate* unmanaged<int, int, int, int, int, void> SetStorage =
        (delegate* unmanaged<int, int, int, int, int, void>)Find("glRenderbufferStorageMultisample");

    private static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> Copy =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Find("glBlitFramebuffer");

    private readonly uint _id;
    private readonly uint _light;
    private readonly int _width;
    private readonly int _height;

    private GpuSamples(int width, int height)
    {
        (_width, _height) = (width, height);
        _id = Rlgl.LoadFramebuffer();
        _light = Make(FourHalves);
        Rlgl.EnableFramebuffer(_id);
        Rlgl.FramebufferAttach(_id, _light, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Renderbuffer, 0);
        // The id of the depth buffer isn't kept, since unloading the framebuffer frees it.
        Rlgl.FramebufferAttach(_id, Make(Depth24), FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Returns null if the driver doesn't support it.</summary>
    public static GpuSamples? TryMake(int width, int height)
    {
        if (Bind == null || Delete == null || SetStorage == null || Copy == null) return null;
        var made = new GpuSamples(width, height);
        if (Rlgl.FramebufferComplete(made._id)) return made;
        // The buffers exist already at this point, so they must be freed before giving up.
        made.Dispose();
        return null;
    }

    public void Use() => Rlgl.EnableFramebuffer(_id);

    /// <summary>Combines the samples of each pixel and writes the result to another framebuffer.</summary>
    public void MergeInto(uint framebuffer)
    {
        Rlgl.BindFramebuffer(ReadFramebuffer, _id);
        Rlgl.BindFramebuffer(DrawFramebuffer, framebuffer);
        // Samples are only merged if both rectangles have the same size, so the other framebuffer
        // must be as large as this one. Depth isn't copied.
        Copy(0, 0, _width, _height, 0, 0, _width, _height, ColourBits, Nearest);
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Unloading the framebuffer also frees its depth buffer.</summary>
    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(_id);
        // The colour buffer isn't freed with the framebuffer, so it is deleted here.
        fixed (uint* light = &_light) Delete(1, light);
    }

    private uint Make(int format)
    {
        // The library can create a renderbuffer, but only with one sample per pixel. Its storage
        // of 1 by 1 is a placeholder that SetStorage replaces with the real size, format and
        // sample count, for colour as well as depth.
        var id = Rlgl.LoadTextureDepth(1, 1, true);
        Bind(Renderbuffer, id);
        SetStorage(Renderbuffer, Samples, format, _width, _height);
        Bind(Renderbuffer, 0);
        return id;
    }

    /// <summary>
    /// Returns null if the library or the function isn't found. On macOS the library exports the
    /// functions themselves. Elsewhere it exports a finder, which is called with the name: on
    /// Linux, glXGetProcAddressARB is asked for "glBlitFramebuffer".
    /// </summary>
    private static void* Find(string function)
    {
        var (library, finder) = OperatingSystem.IsWindows() ? ("opengl32", "wglGetProcAddress")
            : OperatingSystem.IsMacOS() ? ("/System/Library/Frameworks/OpenGL.framework/OpenGL", null)
            : ("libGL.so.1", "glXGetProcAddressARB");
        if (!NativeLibrary.TryLoad(library, out var driver)) return null;
        if (finder is null) return NativeLibrary.TryGetExport(driver, function, out var address) ? (void*)address : null;
        if (!NativeLibrary.TryGetExport(driver, finder, out var ask)) return null;
        fixed (byte* name = Encoding.ASCII.GetBytes(function + '\0')) return ((delegate* unmanaged<byte*, void*>)ask)(name);
    }
}
