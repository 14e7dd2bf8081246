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

    /// <summary>The number as text, with markup.</summary>
    public string Value { get; set; } = "";

    public string Name { get; set; } = "";

    public string Description { get; set; } = "";
}
