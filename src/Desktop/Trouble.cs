using System.Runtime.InteropServices;
using Corvamere.Engine;

namespace Ostravane;

/// <summary>Explains why the game can't run, also to players who started it without a terminal.</summary>
internal static partial class Trouble
{
    private const uint ErrorIcon = 0x10;
    private const int ParentProcess = -1;

    /// <summary>Connects the program to the terminal from which it was started. Windows doesn't do this for programs without a console window.</summary>
    public static void UseTerminal()
    {
        if (OperatingSystem.IsWindows()) _ = AttachConsole(ParentProcess);
    }

    /// <param name="canOpenWindow">False if opening a window is what failed.</param>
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
