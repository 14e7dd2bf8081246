namespace Quenvell.Data;

/// <summary>The saved state of an equation.</summary>
public sealed class EquationData
{
    public string Id = "";

    public Dictionary<ResourceTypeEnum, double> Resource = [];

    public bool IsCompleted;

    public bool IsClaimed;

    public bool IsLocked;
}
