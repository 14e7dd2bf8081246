namespace Ostravane;

/// <summary>What the program tells its caller.</summary>
internal static class ExitCodes
{
    public const int Fine = 0;
    public const int WrongUse = 1;
    public const int NoDisplay = 2;

    /// <summary>The game ran to its end, but errors were logged.</summary>
    public const int Errors = 3;

    /// <summary>The script could not be read or not be played to its end.</summary>
    public const int ScriptFailed = 4;

    /// <summary>A file that the game needs is missing or wrong, or it may not write where it must.</summary>
    public const int FileFault = 5;
}
