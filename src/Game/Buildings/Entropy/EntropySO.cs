namespace Quenvell.Data;

/// <summary>The six numbers that decide whether a universe works.</summary>
public sealed class EntropySO : IConfigurationAsset
{
    /// <summary>In the order in which they are found.</summary>
    public List<VantorNumberSO> Numbers { get; set; } = [];
}

/// <summary>One of the six numbers.</summary>
public sealed class VantorNumberSO : StoryStepSO
{
    public VantorNumberEnum VantorNumberEnum { get; set; }

    /// <summary>The number itself.</summary>
    public string Value { get; set; } = "";

    /// <summary>What it stands for.</summary>
    public string Name { get; set; } = "";

    /// <summary>What it does.</summary>
    public string Description { get; set; } = "";

    /// <summary>What begins in the world as soon as it is found, after "Now"; else empty.</summary>
    public string Allows { get; set; } = "";
}
