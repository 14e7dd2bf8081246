using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>Finds out why no window can be opened, since the window library would end the process without a message.</summary>
public static unsafe class DisplayCheck
{
    private static readonly string[] Libraries =
        ["libX11.so.6", "libGL.so.1", "libXcursor.so.1", "libXrandr.so.2", "libXinerama.so.1", "libXi.so.6"];

    /// <summary>Returns a message for the player, or null if there is no problem.</summary>
    public static string? FindProblem()
    {
        if (!OperatingSystem.IsLinux()) return null;
        var missing = Libraries.Where(name => !NativeLibrary.TryLoad(name, out _)).ToArray();
        if (missing.Length > 0) return $"The game can't open a window: the system lacks {string.Join(", ", missing)}.";
        var x11 = NativeLibrary.Load("libX11.so.6");
        var display = ((delegate* unmanaged<byte*, void*>)NativeLibrary.GetExport(x11, "XOpenDisplay"))(null);
        if (display == null) return "The game can't open a window: there is no display. Start it from a desktop, or set DISPLAY.";
        var gl = NativeLibrary.Load("libGL.so.1");
        int first, second;
        var drawn = ((delegate* unmanaged<void*, int*, int*, int>)NativeLibrary.GetExport(gl, "glXQueryExtension"))(display, &first, &second);
        _ = ((delegate* unmanaged<void*, int>)NativeLibrary.GetExport(x11, "XCloseDisplay"))(display);
        return drawn == 0 ? "The game can't open a window: the display has no OpenGL." : null;
    }
}
