namespace Quenvell.Data;

/// <summary>An equation that the player can claim.</summary>
public sealed class EquationData
{
    public string Id = "";

    public Dictionary<ResourceTypeEnum, double> Resource = [];

    public bool IsCompleted;

    public bool IsClaimed;

    public bool IsLocked;
}
