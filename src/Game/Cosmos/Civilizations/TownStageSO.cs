namespace Quenvell.Data;

public sealed class TownStageSO : IConfigurationAsset
{
    public string Name { get; set; } = "";

    /// <summary>Number of deliveries that a town needs for this stage.</summary>
    public int Deliveries { get; set; }

    /// <summary>Income of the town, relative to that of a camp.</summary>
    public double Income { get; set; } = 1;

    /// <summary>How much of its gift for this stage a town makes in each cycle from then on, relative to the income of a camp.</summary>
    public int GiftPerCycle { get; set; }

    /// <summary>What is newly visible in the town at this stage.</summary>
    public string Brings { get; set; } = "";

    /// <summary>What the people can say when their town reaches this stage.</summary>
    public List<string> Words { get; set; } = [];

    /// <param name="towns">Number of other towns that have reached the stage before. Each town says something else, as long as there are words.</param>
    public string WordsAfter(int towns) => Words.Count == 0 ? "" : Words[towns % Words.Count];
}
