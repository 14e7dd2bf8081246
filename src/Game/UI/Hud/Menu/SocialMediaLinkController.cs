/*
 * Chooses the address once in Created and opens it at each click, so Init has to supply the links
 * and the host before.
 */
namespace Quenvell.UI;

/// <summary>Makes its button open one of the game's communities in the browser.</summary>
public sealed class SocialMediaLinkController : WidgetComponent<Button>
{
    private SocialMediaLinksSO _links = null!;
    private IHost _host = null!;

    /// <summary>
    /// Must be set before Created, since a later change doesn't reach the address that the click
    /// handler holds.
    /// </summary>
    public SocialMediaLinksType SocialMediaLinksType { get; set; }

    public void Init(SocialMediaLinksSO links, IHost host) => (_links, _host) = (links, host);

    protected override void Created()
    {
        var address = SocialMediaLinksType switch
        {
            SocialMediaLinksType.Discord => _links.DiscordLink,
            SocialMediaLinksType.Reddit => _links.RedditLink,
            SocialMediaLinksType.Linkedin => _links.LinkedinLink,
            _ => "",
        };
        // A type without a link, such as None, hides the object.
        Object.Active = address.Length > 0;
        Widget.Clicked += () => _host.OpenLink(address);
    }
}
