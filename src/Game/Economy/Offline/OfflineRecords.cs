namespace Quenvell.Data;

/// <summary>What a report about an absence needs after a restart of the game. The other news in it is found anew.</summary>
public sealed class AbsenceData
{
    /// <summary>Seconds of the absence that count.</summary>
    public int Time;

    /// <summary>Length of the absence in seconds.</summary>
    public int TimeAway;

    /// <summary>Changes of the wallet by the names of those who made them.</summary>
    public Dictionary<string, Dictionary<ResourceTypeEnum, int>> Made = [];

    /// <summary>What machines have made or found out.</summary>
    public List<FinishedWorkData> Work = [];

    /// <summary>What a video would pay a second time.</summary>
    public Dictionary<ResourceTypeEnum, int> Doubling = [];

    /// <summary>What a video has paid a second time.</summary>
    public Dictionary<ResourceTypeEnum, int> Doubled = [];

    /// <summary>Whether the player has read the report.</summary>
    public bool IsClaimed;

    /// <summary>Name of the news that the player was promised before they left, or empty.</summary>
    public string Promised = "";
}

/// <summary>A <see cref="Promise"/> that a machine has kept.</summary>
public sealed class FinishedWorkData
{
    public PromiseKindEnum Kind;

    public string Name = "";

    public string Gain = "";

    public ResourceTypeEnum Resource;

    public int Amount;

    public StructureTypeEnum Building;
}
