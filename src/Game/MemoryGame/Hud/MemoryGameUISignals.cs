namespace Quenvell.MemoryGame.UI;

/// <summary>Shows or hides everything around the floor.</summary>
public sealed class MemoryGameUIContainerToggleSignal
{
    public bool State;
}

/// <summary>The time bar is full again, and the clock is silent.</summary>
public sealed class MemoryGameUIResetForegroundSignal;

/// <summary>How much of the time has passed.</summary>
public sealed class MemoryGameUIUpdateTimeSignal
{
    public float ElapsedTime;

    public float Duration;

    /// <summary>The time to look; then follows that to tap, in which the clock is louder.</summary>
    public bool FirstHalf;
}

/// <summary>Gives the time bar a colour.</summary>
public sealed class MemoryGameUIUpdateColorSignal
{
    public string Color = "";
}

/// <summary>The player's points have changed.</summary>
public sealed class MemoryGameUIUpdatePointsSignal
{
    public float Points;
}

/// <summary>The player has reached a level.</summary>
public sealed class MemoryGameUIUpdateLevelSignal
{
    public int Level;
}

/// <summary>How many tiles of the way the player has clicked. Without any the way is hidden.</summary>
public sealed class MemoryGameUIUpdateWaySignal
{
    public int Clicked;

    public int Count;
}

/// <summary>The player was paid for a level.</summary>
public sealed class MemoryGameUIShowRewardsSignal
{
    public IReadOnlyDictionary<ResourceTypeEnum, int> Rewards = new Dictionary<ResourceTypeEnum, int>();

    /// <summary>Of a win streak.</summary>
    public bool IsPrize;
}

/// <summary>Shows the win streak from its start, or hides it.</summary>
public sealed class MemoryGameUIWinStreakToggleSignal
{
    public bool State;
}

/// <summary>The win streak has grown.</summary>
public sealed class MemoryGameUIWinStreakUpdateProgressSignal
{
    public int Level;

    public int WinStreakPerLevel;

    /// <summary>So many stars are reached.</summary>
    public int WinStreakLevel;
}

/// <summary>Shows or hides the hint to remember the way.</summary>
public sealed class MemoryGameUIPreparationTextToggleSignal
{
    public bool State;

    /// <summary>So many tiles the way has.</summary>
    public int Count;
}

/// <summary>Tells the player to go.</summary>
public sealed class MemoryGameUIStartTextToggleSignal
{
    public bool State;
}
