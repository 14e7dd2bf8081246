namespace Quenvell.UI;

/// <summary>Finds a place for golden letters where they cover neither the player nor anything that they can press.</summary>
internal sealed class BannerStand(Widget banner, SignRoom room)
{
    /// <summary>Share of the remaining distance that the banner moves per tick to make room.</summary>
    private const float Speed = 0.2f;

    private readonly Vector2 _home = banner.Offset;

    private Box Letters
    {
        get
        {
            Box? letters = null;
            for (var i = 0; i < banner.Children.Count; i++)
            {
                if (banner.Children[i] is Panel panel) letters = letters?.With(panel.ScreenBox) ?? panel.ScreenBox;
            }

            return letters ?? banner.ScreenBox;
        }
    }

    /// <summary>Moves the banner to such a place before it appears.</summary>
    /// <param name="subject">Where the achievement is on the screen, which the banner leaves free if it can.</param>
    public void StandClear(in Box subject)
    {
        banner.Active = true;
        banner.Scale = Vector3.One;
        banner.Offset = _home;
        banner.RebuildNow();
        banner.Offset += room.FindAside(Letters, SignRank.Headline, aside: default, subject);
    }

    /// <summary>Makes room for cards and the achievement, which move on the screen while the player or the camera flies.</summary>
    public void KeepClear(in Box subject)
    {
        if (!room.IsTaken(Letters, SignRank.Headline) && !subject.Meets(Letters)) return;
        var aside = room.FindAside(Letters, SignRank.Headline, banner.Offset - _home, subject);
        banner.Offset = Vector2.Lerp(banner.Offset, _home + aside, Speed);
    }
}
