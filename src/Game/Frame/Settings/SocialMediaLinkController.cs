namespace Quenvell.UI;

/// <summary>Makes its button open one of the game's communities in the browser.</summary>
public sealed class SocialMediaLinkController : WidgetComponent<Button>
{
    [Service] private readonly SocialMediaLinksSO _links = null!;
    [Service] private readonly IHost _host = null!;

    public SocialMediaLinksType SocialMediaLinksType { get; set; }

    protected override void Created()
    {
        var address = SocialMediaLinksType switch
        {
            SocialMediaLinksType.Discord => _links.DiscordLink,
            SocialMediaLinksType.Reddit => _links.RedditLink,
            SocialMediaLinksType.Linkedin => _links.LinkedinLink,
            _ => "",
        };
        Object.Active = address.Length > 0;
        Widget.Clicked += () => _host.OpenLink(address);
    }
}
