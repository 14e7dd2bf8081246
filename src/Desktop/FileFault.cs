using Corvamere.Engine;

namespace Ostravane;

/// <summary>Tells trouble with files, which a player or designer can mend, from faults of the program.</summary>
internal static class FileFault
{
    /// <summary>One line about the file, or null if the exception is about something else.</summary>
    public static string? Find(Exception? exception)
    {
        for (; exception is not null; exception = exception.InnerException)
        {
            if (exception is ContentException or IOException or UnauthorizedAccessException) return exception.Message;
        }

        return null;
    }
}
