namespace Quenvell.Data;

/// <summary>A small amount of something rare.</summary>
public sealed class CapsulePresentSO
{
    public ResourceTypeEnum ResourceType { get; set; }

    public int Count { get; set; } = 1;

    /// <summary>Players who own this many don't get any more.</summary>
    public int Enough { get; set; }

    /// <summary>What it is good for.</summary>
    public string Note { get; set; } = "";
}
