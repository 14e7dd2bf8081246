namespace Quenvell.UI;

/// <summary>What is shown over the world and can make room, from what goes first to what goes last.</summary>
public enum SignRank
{
    /// <summary>What is drawn in the world to be read there.</summary>
    Sight,

    /// <summary>What the player can do with the thing that he is at.</summary>
    Billboard,

    /// <summary>What he has just achieved, in gold.</summary>
    Headline,

    /// <summary>The stick under his press.</summary>
    Stick,

    /// <summary>The way to his next mission.</summary>
    Signpost,

    /// <summary>What he gains and loses.</summary>
    Number,

    /// <summary>What things are called, and how they are getting on.</summary>
    Name,
}
