namespace Corvamere.Engine;

/// <summary>Recognises errors that mean that another program currently uses a file.</summary>
internal static class HeldFile
{
    // The error codes of Windows, Linux and macOS.
    private static readonly int[] Answers = OperatingSystem.IsWindows()
        ? [unchecked((int)0x80070020), unchecked((int)0x80070021), unchecked((int)0x80070005)]
        : [11, 35];

    public static bool IsReason(Exception error) => error is IOException or UnauthorizedAccessException && Answers.Contains(error.HResult);
}
