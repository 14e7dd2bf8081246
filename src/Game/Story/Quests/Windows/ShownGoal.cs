namespace Quenvell.UI;

/// <summary>What the quest button shows, and what a press on it does.</summary>
public readonly record struct ShownGoal(string Title, int Value, int Target, string Note = "")
{
    /// <summary>Whether a reward waits.</summary>
    public bool IsReached { get; init; }

    public bool IsLooseEnd { get; init; }

    /// <summary>How much the player could add to the value at once.</summary>
    public int AtHand { get; init; }

    /// <summary>The resource that is counted, if the value is what the player has of it.</summary>
    public ResourceTypeEnum Stock { get; init; }

    /// <summary>How long the goal itself has to wait, such as "4m 10s", while the note is about something else. Otherwise empty.</summary>
    public string TimeLeft { get; init; } = "";

    /// <summary>The building site to which a press takes the player, if it does.</summary>
    public StructureData? Site { get; init; }

    /// <summary>Does what the note asks for, or takes the player nearer to that. Null if the button opens the quest window.</summary>
    public Action? Begin { get; init; }

    /// <summary>Whether <see cref="Begin"/> only points to another button, which the player has to press.</summary>
    public bool IsHint { get; init; }
}
