using Corvamere.Engine;

namespace Ostravane;

/// <summary>Distinguishes problems with files, which a player or designer can fix, from faults of the program.</summary>
internal static class FileFault
{
    /// <summary>Returns one line about the file, or null if the exception has another cause.</summary>
    public static string? Find(Exception? exception)
    {
        for (; exception is not null; exception = exception.InnerException)
        {
            if (exception is ContentException or IOException or UnauthorizedAccessException) return exception.Message;
        }

        return null;
    }
}
