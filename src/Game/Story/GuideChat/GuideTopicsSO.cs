namespace Quenvell.Data;

/// <summary>The guide's answers for use without a service, and the words that tell what a question is about.</summary>
public sealed class GuideTopicsSO
{
    /// <summary>Tells the player that the guide answers from the notes.</summary>
    public string OfflineNotice { get; set; } = "";

    public List<string> Greetings { get; set; } = [];

    /// <summary>
    /// Questions to choose from, each with the mission whose reward the player has before they know what it is about. The window offers a few at a time.
    /// </summary>
    public Dictionary<string, MissionIDTypeEnum> Suggestions { get; set; } = [];

    public List<string> Unknown { get; set; } = [];

    /// <summary>Words of questions about where a resource comes from.</summary>
    public List<string> SourceWords { get; set; } = [];

    /// <summary>Words of questions about the place of something.</summary>
    public List<string> WhereWords { get; set; } = [];

    /// <summary>Words of questions about how to get or use something.</summary>
    public List<string> HowWords { get; set; } = [];

    /// <summary>Words of questions about what a thing is good for. Such a question isn't about the next step, even if it asks what one can do.</summary>
    public List<string> PurposeWords { get; set; } = [];

    /// <summary>Words of questions about what to do next.</summary>
    public List<string> NextStepWords { get; set; } = [];

    /// <summary>Words of questions about what can be done besides the missions.</summary>
    public List<string> PastimeWords { get; set; } = [];

    /// <summary>Words of questions about machines without work.</summary>
    public List<string> IdleWords { get; set; } = [];

    /// <summary>The answer about machines without work if there are none.</summary>
    public string NoneIdle { get; set; } = "";

    /// <summary>The answer about the next step for a player who has done and found everything.</summary>
    public string NothingLeft { get; set; } = "";

    public List<GuideTopic> Topics { get; set; } = [];
}

/// <summary>A subject that players ask about.</summary>
public sealed class GuideTopic
{
    public string Topic { get; set; } = "";

    /// <summary>The headline of a transmission about the topic.</summary>
    public string Title { get; set; } = "";

    /// <summary>Words and phrases in lower case, without punctuation.</summary>
    public List<string> Words { get; set; } = [];

    /// <summary>What the subject is and what it is good for. Each of the texts here names its subject, so that the answer is clear alone.</summary>
    public string Answer { get; set; } = "";

    /// <summary>How to get or use the subject, if that takes more words.</summary>
    public string How { get; set; } = "";

    /// <summary>Where the subject is, unless <see cref="Structure"/> has a fixed site.</summary>
    public string Where { get; set; } = "";

    /// <summary>The building that the topic is about, if it exists only once.</summary>
    public StructureTypeEnum Structure { get; set; }

    public LayerTypeEnum Layer { get; set; }

    /// <summary>The kind of errand that leads to the nearest example of the subject.</summary>
    public MissionTypeEnum Goal { get; set; }

    /// <summary>The mission whose reward opens the subject, unless the site of <see cref="Structure"/> names another mission.</summary>
    public MissionIDTypeEnum OpenedBy { get; set; }

    /// <summary>From this epoch on a transmission may be about the topic. Before that the player can't do anything with the subject.</summary>
    public GameProgressLayerTypeEnum Since { get; set; }

    /// <summary>From this epoch on no transmission is about the topic any more, since it is old news.</summary>
    public GameProgressLayerTypeEnum Until { get; set; }

    public CompendiumTypeEnum CompendiumType { get; set; }

    public bool IsNewsIn(GameProgressLayerTypeEnum epoch) => Since <= epoch && (Until == GameProgressLayerTypeEnum.None || epoch < Until);
}
