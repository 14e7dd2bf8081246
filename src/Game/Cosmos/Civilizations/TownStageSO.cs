namespace Quenvell.Data;

/// <summary>A stage in the life of a town.</summary>
public sealed class TownStageSO : IConfigurationAsset
{
    /// <summary>What such a place is called.</summary>
    public string Name { get; set; } = "";

    /// <summary>How many deliveries it takes.</summary>
    public int Deliveries { get; set; }

    /// <summary>How many times a camp's income it brings.</summary>
    public double Income { get; set; } = 1;

    /// <summary>What is new there, for the eye.</summary>
    public string Brings { get; set; } = "";

    /// <summary>What they say when they have come so far. Each town says something else.</summary>
    public List<string> Words { get; set; } = [];

    /// <param name="town">Its number among all towns.</param>
    public string WordsOf(int town) => Words.Count == 0 ? "" : Words[town % Words.Count];
}
