namespace Quenvell.Game;

/// <summary>What is done to a balance. Spending adds a negative amount.</summary>
public enum ResourceOperationTypeEnum
{
    None = 0,
    Add = 1,
    Set = 2,
}
