namespace Quenvell.Game;

/// <summary>How far the player is with a mission.</summary>
/// <param name="Value">What is done.</param>
/// <param name="Target">What is asked for.</param>
/// <param name="AtHand">What he could add at once, as long as he doesn't spend it on something else.</param>
public readonly record struct MissionProgress(int Value, int Target, int AtHand = 0)
{
    /// <summary>What he reads.</summary>
    public int Reach => Value + AtHand;

    public bool HasAll => Reach >= Target;
}
