namespace Quenvell.Data;

/// <summary>The guide's answers for use without a service, and the words that tell what a question is about.</summary>
public sealed class GuideTopicsSO
{
    /// <summary>Tells the player that the guide answers from the notes.</summary>
    public string OfflineNotice { get; set; } = "";

    public List<string> Greetings { get; set; } = [];

    public List<string> Unknown { get; set; } = [];

    /// <summary>Words of questions about what to do next.</summary>
    public List<string> NextStepWords { get; set; } = [];

    /// <summary>The answer about the next step while the player can claim something.</summary>
    public string RewardWaits { get; set; } = "";

    /// <summary>The answer about the next step after the last quest.</summary>
    public string NothingLeft { get; set; } = "";

    public List<GuideTopic> Topics { get; set; } = [];
}

/// <summary>A subject that players ask about.</summary>
public sealed class GuideTopic
{
    /// <summary>Words and phrases in lower case, without punctuation.</summary>
    public List<string> Words { get; set; } = [];

    public string Answer { get; set; } = "";
}
