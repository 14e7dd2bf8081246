/*
 * Records whole clicks with their times, so that the caller can ask for those that its own looks
 * at the button missed. Start runs one endless watcher, which polls on Windows and waits for X
 * events on Linux. Both report to Note, which queues a click once the button is released, and Take
 * empties the queue from the caller's thread. The button is heard wherever the pointer is, not
 * just over the game's window.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// Hears the left mouse button on a thread of its own. The window library looks at it once for each picture, and knows nothing of
/// a click that began and ended in between.
/// </summary>
internal sealed unsafe partial class QuickClicks
{
    private const int LeftButton = 1;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(3);

    private readonly ConcurrentQueue<(long Down, long Up)> _clicks = new();
    /// <summary>
    /// Used by the watcher thread alone, so it needs no lock. Only finished pairs cross to the
    /// other thread, through the queue.
    /// </summary>
    private long _down;

    public void Start()
    {
        if (!OperatingSystem.IsLinux() && !OperatingSystem.IsWindows()) return;
        new Thread(OperatingSystem.IsWindows() ? WatchWindows : WatchX) { IsBackground = true, Name = "Clicks" }.Start();
    }

    /// <summary>Whether there was a whole click between two looks at the window. Older ones are forgotten.</summary>
    public bool Take(long from, long to)
    {
        // Both times are Stopwatch timestamps. For looks at 100 and 200, a click from 120 to 150
        // counts. One from 90 to 150 is dropped, since the button was already down at the first
        // look. One from 180 to 210 stays queued, and the next call drops it because the look at
        // 200 fell within it.
        var isFound = false;
        while (_clicks.TryPeek(out var click) && click.Up < to)
        {
            _clicks.TryDequeue(out _);
            isFound |= click.Down > from;
        }

        return isFound;
    }

    private void Note(bool isDown)
    {
        if (isDown) _down = Stopwatch.GetTimestamp();
        else _clicks.Enqueue((_down, Stopwatch.GetTimestamp()));
    }

    private void WatchWindows()
    {
        const int swapsButtons = 23, held = 0x8000;
        var wasDown = false;
        while (true)
        {
            // Windows reports the physical buttons here, so if the player has swapped them, the
            // right one, 2, is watched. The high bit tells whether it is down now.
            var isDown = (GetAsyncKeyState(GetSystemMetrics(swapsButtons) != 0 ? 2 : LeftButton) & held) != 0;
            if (isDown != wasDown) Note(wasDown = isDown);
            Thread.Sleep(Pause);
        }
    }

    private void WatchX()
    {
        const int everyPointer = 1, press = 15, release = 16, genericEvent = 35;
        try
        {
            var display = XOpenDisplay(0);
            var (major, minor) = (2, 2); // Older versions say nothing while a button is held.
            if (display == 0 || XIQueryVersion(display, ref major, ref minor) != 0) return;
            var bits = stackalloc byte[4];
            // The mask has one bit for each event number: 15 is the top bit of byte 1, and 16 the
            // lowest bit of byte 2.
            bits[press / 8] |= 1 << press % 8;
            bits[release / 8] |= 1 << release % 8;
            var mask = new EventMask { Device = everyPointer, Length = 4, Bits = bits };
            _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            // Xlib writes a whole XEvent, 192 bytes on 64-bit systems. One Event here has 56, so
            // four give enough room.
            var message = stackalloc Event[4];
            while (true)
            {
                // Blocks until an event arrives, so this loop needs no pause.
                _ = XNextEvent(display, message);
                if (message->Type != genericEvent || XGetEventData(display, message) == 0) continue;
                if (message->Data->Button == LeftButton) Note(message->Kind == press);
                // Data that was fetched must be freed, also for other buttons, or each event would
                // leak memory.
                XFreeEventData(display, message);
            }
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            // Then only clicks that last for a picture are heard.
        }
    }

    [LibraryImport("user32")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32")]
    private static partial int GetSystemMetrics(int index);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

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

    /// <summary>
    /// The offsets follow Xlib's generic event on 64-bit systems, where longs and pointers take 8
    /// bytes.
    /// </summary>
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
