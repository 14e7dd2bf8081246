namespace Quenvell.UI;

/// <summary>The ranks of signs over the world, from the most to the least important. Signs make way for those of a higher rank.</summary>
public enum SignRank
{
    /// <summary>Text and pictures in the world itself.</summary>
    Sight,

    /// <summary>What the player can do with a nearby thing.</summary>
    Billboard,

    /// <summary>What the player has just achieved, in gold. It always appears in one place, unless it would hide a card, its thing or the pilot.</summary>
    Headline,

    /// <summary>What the player should know about a sight.</summary>
    Caption,

    /// <summary>The names of the stars while the player sees the whole sector. Even the pilot makes way for them.</summary>
    Map,

    /// <summary>The stick for steering under the player's press.</summary>
    Stick,

    /// <summary>The way to the next mission.</summary>
    Signpost,

    /// <summary>What the player gains and loses.</summary>
    Number,

    /// <summary>Names of things and their condition.</summary>
    Name,
}
