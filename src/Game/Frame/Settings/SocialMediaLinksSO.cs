namespace Quenvell.Data;

/// <summary>Addresses of the game's communities. The button for an empty address is hidden.</summary>
public sealed class SocialMediaLinksSO : IConfigurationAsset
{
    /// <summary>Must begin with https.</summary>
    public string DiscordLink { get; set; } = "";

    /// <summary>Must begin with https.</summary>
    public string RedditLink { get; set; } = "";

    /// <summary>Must begin with https.</summary>
    public string LinkedinLink { get; set; } = "";
}
