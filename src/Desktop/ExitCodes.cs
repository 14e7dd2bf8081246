namespace Ostravane;

internal static class ExitCodes
{
    public const int Fine = 0;
    public const int WrongUse = 1;
    public const int NoDisplay = 2;

    /// <summary>The game ran to its end, but errors were logged.</summary>
    public const int Errors = 3;

    /// <summary>The script could not be read or played to its end.</summary>
    public const int ScriptFailed = 4;

    /// <summary>A file that the game needs is missing or invalid, or can't be written.</summary>
    public const int FileFault = 5;
}
