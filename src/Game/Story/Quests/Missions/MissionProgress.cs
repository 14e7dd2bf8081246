namespace Quenvell.Game;

/// <summary>How far the player is with a mission.</summary>
/// <param name="AtHand">What the player could add at once, as long as they don't spend it on something else.</param>
/// <param name="Stock">The resource that the mission costs. None if it doesn't count a price.</param>
public readonly record struct MissionProgress(int Value, int Target, int AtHand = 0, ResourceTypeEnum Stock = ResourceTypeEnum.None)
{
    /// <summary>The progress that the player reads.</summary>
    public int Reach => Value + AtHand;

    public bool HasAll => Reach >= Target;
}
