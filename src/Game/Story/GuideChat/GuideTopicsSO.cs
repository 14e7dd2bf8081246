namespace Quenvell.Data;

/// <summary>What the guide knows by heart.</summary>
public sealed class GuideTopicsSO
{
    /// <summary>Opens each talk in which he has nothing else to go by.</summary>
    public string OfflineNotice { get; set; } = "";

    public List<string> Greetings { get; set; } = [];

    public List<string> Unknown { get; set; } = [];

    /// <summary>A question with these and a resource is about where that comes from.</summary>
    public List<string> SourceWords { get; set; } = [];

    /// <summary>A question with these is about the place of something.</summary>
    public List<string> WhereWords { get; set; } = [];

    /// <summary>A question with these is about what to do with something.</summary>
    public List<string> HowWords { get; set; } = [];

    /// <summary>A question with these is about what a thing is good for, also if it asks what one can do.</summary>
    public List<string> PurposeWords { get; set; } = [];

    /// <summary>A question with these is about what to do next.</summary>
    public List<string> NextStepWords { get; set; } = [];

    /// <summary>A question with these is about what can be done besides.</summary>
    public List<string> PastimeWords { get; set; } = [];

    /// <summary>The answer to that for who has done and found everything.</summary>
    public string NothingLeft { get; set; } = "";

    public List<GuideTopic> Topics { get; set; } = [];
}

/// <summary>Something that players ask about.</summary>
public sealed class GuideTopic
{
    public string Topic { get; set; } = "";

    /// <summary>In small letters, without any signs.</summary>
    public List<string> Words { get; set; } = [];

    /// <summary>What it is and what it's good for. It says by name what it speaks of, as do the others.</summary>
    public string Answer { get; set; } = "";

    /// <summary>How one comes by it or uses it, where that takes more words.</summary>
    public string How { get; set; } = "";

    /// <summary>Where it is, unless its building says that.</summary>
    public string Where { get; set; } = "";

    /// <summary>The building that it is about, which exists once.</summary>
    public StructureTypeEnum Structure { get; set; }

    /// <summary>The layer that it is about.</summary>
    public LayerTypeEnum Layer { get; set; }

    /// <summary>The errand that leads to the nearest of its kind.</summary>
    public MissionTypeEnum Goal { get; set; }

    /// <summary>Nobody has it before the reward for this mission, unless its building knows better.</summary>
    public MissionIDTypeEnum OpenedBy { get; set; }

    /// <summary>Who hasn't come to this epoch can't do anything with it, and only hears of it when he asks.</summary>
    public GameProgressLayerTypeEnum Since { get; set; }

    /// <summary>From this epoch on it's old news, and he only hears of it when he asks.</summary>
    public GameProgressLayerTypeEnum Until { get; set; }

    /// <summary>The page of the compendium that says more.</summary>
    public CompendiumTypeEnum CompendiumType { get; set; }

    public bool IsNewsIn(GameProgressLayerTypeEnum epoch) => Since <= epoch && (Until == GameProgressLayerTypeEnum.None || epoch < Until);
}
