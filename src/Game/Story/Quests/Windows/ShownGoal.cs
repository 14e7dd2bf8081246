namespace Quenvell.UI;

/// <summary>What the quest button shows, and what a press on it does.</summary>
/// <param name="IsReached">Whether a reward waits.</param>
/// <param name="AtHand">How much the player could add to the value at once.</param>
/// <param name="Stock">The resource that is counted, if the value is what the player has of it.</param>
/// <param name="Begin">Does what the note asks for, or takes the player nearer to that. Null if the button opens the quest window.</param>
/// <param name="IsAtHand">Whether the next step is a button beside the player. A press on the quest button only points there.</param>
/// <param name="LeadsOnWay">Whether a press flies the player along the guided way.</param>
public readonly record struct ShownGoal(
    string Title, int Value, int Target, bool IsReached, string Note = "", bool IsLooseEnd = false, int AtHand = 0,
    ResourceTypeEnum Stock = ResourceTypeEnum.None, Action? Begin = null, bool IsAtHand = false, bool LeadsOnWay = false);
