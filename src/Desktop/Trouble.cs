using System.Runtime.InteropServices;
using Corvamere.Engine;

namespace Ostravane;

/// <summary>Says why there is no game, also to a player who started it without a terminal.</summary>
internal static partial class Trouble
{
    private const uint ErrorIcon = 0x10;
    private const int ParentProcess = -1;

    /// <summary>Windows gives a program without a console window no place to write to, even when it was started from a terminal.</summary>
    public static void UseTerminal()
    {
        if (OperatingSystem.IsWindows()) _ = AttachConsole(ParentProcess);
    }

    /// <param name="canOpenWindow">False when that is the trouble.</param>
    public static void Tell(string problem, bool canOpenWindow)
    {
        Console.Error.WriteLine(problem);
        if (OperatingSystem.IsWindows()) _ = MessageBox(0, problem, "Ostravane", ErrorIcon);
        else if (canOpenWindow && Console.IsErrorRedirected) MessageWindow.Show("Ostravane", problem);
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);
}
