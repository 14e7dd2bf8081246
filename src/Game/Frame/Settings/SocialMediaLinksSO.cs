namespace Quenvell.Data;

/// <summary>Where the communities meet. A button without an address stays hidden.</summary>
public sealed class SocialMediaLinksSO : IConfigurationAsset
{
    /// <summary>An address that begins with https.</summary>
    public string DiscordLink { get; set; } = "";

    /// <summary>An address that begins with https.</summary>
    public string RedditLink { get; set; } = "";

    /// <summary>An address that begins with https.</summary>
    public string LinkedinLink { get; set; } = "";
}
