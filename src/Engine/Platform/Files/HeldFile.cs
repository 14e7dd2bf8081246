namespace Corvamere.Engine;

/// <summary>Tells a file that another program holds at present from other trouble with it.</summary>
internal static class HeldFile
{
    // What Windows, Linux and macOS say of it.
    private static readonly int[] Answers = OperatingSystem.IsWindows()
        ? [unchecked((int)0x80070020), unchecked((int)0x80070021), unchecked((int)0x80070005)]
        : [11, 35];

    public static bool IsReason(Exception error) => error is IOException or UnauthorizedAccessException && Answers.Contains(error.HResult);
}
