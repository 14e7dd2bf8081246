using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>
/// Receives all presses and releases of the left mouse button and all steps of the wheel from the system, even while a slow frame is drawn. The object must
/// exist as long as the window is open, because Windows only has the address of its callback.
/// </summary>
internal sealed unsafe partial class SystemMouse(ButtonHistory history, WheelHistory wheel)
{
    private const int LeftButton = 1, WheelUp = 4, WheelDown = 5;

    private const int Press = 15, Release = 16;

    private WindowProcedure? _hear;
    private nint _next;

    private delegate nint WindowProcedure(nint window, uint message, nint word, nint value);

    /// <summary>Must be called after the window was opened.</summary>
    public void Start()
    {
        if (OperatingSystem.IsWindows()) HearWindow((nint)Raylib.GetWindowHandle());
        else if (OperatingSystem.IsLinux() && ConnectToX() is var display and not 0)
            new Thread(() => Listen(display)) { IsBackground = true, Name = "Mouse" }.Start();
    }

    /// <summary>Converts a position that the system has reported to the window library's coordinates in the window.</summary>
    public static Vector2 InWindow(Vector2 place) => OperatingSystem.IsWindows() ? place : place - Raylib.GetWindowPosition();

    private void Note(bool isDown, int x, int y) => history.Note(new ButtonChange(isDown, new Vector2(x, y)), Stopwatch.GetTimestamp());

    private void HearWindow(nint window)
    {
        const int procedure = -4;
        const uint press = 0x201, release = 0x202, turn = 0x20A;
        const float notch = 120;
        _hear = (window, message, word, value) =>
        {
            if (message is press or release) Note(message == press, (short)value, (short)(value >> 16));
            else if (message == turn) wheel.Note((short)(word >> 16) / notch, Stopwatch.GetTimestamp());
            return CallWindowProc(_next, window, message, word, value);
        };
        _next = SetWindowLongPtr(window, procedure, Marshal.GetFunctionPointerForDelegate(_hear));
    }

    /// <summary>
    /// Opens a separate connection to the display, or returns 0. This happens on the window's thread, and the connection stays open until the program ends: the
    /// system's input library frees its data when the last connection closes, and isn't safe if another thread connects at that moment.
    /// </summary>
    private static nint ConnectToX()
    {
        const int everyPointer = 1;
        try
        {
            var display = XOpenDisplay(0);
            var (major, minor) = (2, 2); // Older versions report nothing while a button is held.
            if (display == 0) return 0;
            if (XIQueryVersion(display, ref major, ref minor) != 0)
            {
                _ = XCloseDisplay(display);
                return 0;
            }

            var bits = stackalloc byte[4];
            bits[Press / 8] |= 1 << Press % 8;
            bits[Release / 8] |= 1 << Release % 8;
            var mask = new EventMask { Device = everyPointer, Length = 4, Bits = bits };
            _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            return display;
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            return 0; // Without the system's reports, only clicks that last for a whole frame are noticed.
        }
    }

    private void Listen(nint display)
    {
        const int genericEvent = 35;
        var message = stackalloc Event[4];
        while (true)
        {
            _ = XNextEvent(display, message);
            if (message->Type != genericEvent || XGetEventData(display, message) == 0) continue;
            if (message->Data->Button == LeftButton)
            {
                _ = XQueryPointer(display, XDefaultRootWindow(display), out _, out _, out var x, out var y, out _, out _, out _);
                Note(message->Kind == Press, x, y);
            }
            else if (message->Kind == Press && message->Data->Button is (WheelUp or WheelDown))
            {
                wheel.Note(message->Data->Button == WheelUp ? 1 : -1, Stopwatch.GetTimestamp());
            }

            XFreeEventData(display, message);
        }
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint word, nint value);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XQueryPointer(
        nint display, nint window, out nint root, out nint child, out int rootX, out int rootY, out int x, out int y, out uint buttons);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, Event* message);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, Event* message);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, Event* message);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);

    private struct EventMask
    {
        public int Device;
        public int Length;
        public byte* Bits;
    }

    [StructLayout(LayoutKind.Explicit, Size = 56)]
    private struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public RawEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct RawEvent
    {
        [FieldOffset(56)] public int Button;
    }
}
