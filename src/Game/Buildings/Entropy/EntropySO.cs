namespace Quenvell.Data;

/// <summary>The six numbers that decide whether a universe works.</summary>
public sealed class EntropySO : IConfigurationAsset
{
    /// <summary>The numbers in the order in which they are found.</summary>
    public List<VantorNumberSO> Numbers { get; set; } = [];
}

/// <summary>One of the six numbers.</summary>
public sealed class VantorNumberSO : StoryStepSO
{
    public VantorNumberEnum VantorNumberEnum { get; set; }

    /// <summary>What the number answers. Makes the player curious before they roll it.</summary>
    public string Question { get; set; } = "";

    /// <summary>The number as text, with markup.</summary>
    public string Value { get; set; } = "";

    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    /// <summary>What becomes possible in the world when the number is found, or comes next in the story. Follows "Now" in a sentence. Can be empty.</summary>
    public string Allows { get; set; } = "";
}
