namespace Quenvell.MemoryGame.UI;

/// <summary>Shows or hides all widgets around the floor.</summary>
public sealed class MemoryGameUIContainerToggleSignal
{
    public bool State;
}

/// <summary>Fills the time bar again and stops the clock.</summary>
public sealed class MemoryGameUIResetForegroundSignal;

/// <summary>Shows how much of the time has passed.</summary>
public sealed class MemoryGameUIUpdateTimeSignal
{
    public float ElapsedTime;

    public float Duration;

    /// <summary>True in the time for looking. In the time for tapping, which follows, the clock is louder.</summary>
    public bool FirstHalf;
}

public sealed class MemoryGameUIUpdateColorSignal
{
    public string Color = "";
}

public sealed class MemoryGameUIUpdatePointsSignal
{
    public float Points;
}

public sealed class MemoryGameUIUpdateLevelSignal
{
    public int Level;
}

/// <summary>Shows the win streak from its start, or hides it.</summary>
public sealed class MemoryGameUIWinStreakToggleSignal
{
    public bool State;
}

public sealed class MemoryGameUIWinStreakUpdateProgressSignal
{
    public int Level;

    public int WinStreakPerLevel;

    /// <summary>Number of stars that are reached.</summary>
    public int WinStreakLevel;
}

/// <summary>Shows or hides the hint to remember the way.</summary>
public sealed class MemoryGameUIPreparationTextToggleSignal
{
    public bool State;
}

/// <summary>Shows the text that tells the player to start.</summary>
public sealed class MemoryGameUIStartTextToggleSignal
{
    public bool State;
}
