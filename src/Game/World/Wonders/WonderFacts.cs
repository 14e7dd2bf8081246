namespace Quenvell.Game;

/// <summary>Tells what is special about a wonder. The first visit pays some experience.</summary>
public sealed class WonderFacts(WondersSO wonders, WonderVisits visits, ExperienceManager experience)
{
    private const int VisitsPerLevel = 10;

    /// <summary>Raised at the first visit to a sight in space, which golden letters tell of.</summary>
    public event Action<Wonder, WonderNews>? SightFound;

    public bool IsNew(Wonder wonder) => !visits.Has(wonder);

    /// <summary>Notes the visit, and returns what the player learns and gets by it. Returns null if golden letters tell them.</summary>
    public WonderNews? Visit(Wonder wonder)
    {
        var (name, fact) = wonders.Describe(wonder.Kind, wonder.Looks.Place);
        var isNew = visits.Add(wonder);
        var gain = isNew ? $"+{NumberUtils.ToShortScale(experience.PayFor(VisitsPerLevel))} XP" : "";
        var isBelowGround = wonders.AreBelowGround(wonder.Kind);
        var news = new WonderNews(name, fact, gain, TellCount(isBelowGround));
        if (!isNew || isBelowGround || SightFound is not { } celebrate) return news;
        celebrate(wonder, news);
        return null;
    }

    /// <summary>Counts the sights that the player has seen, in space or below the ground.</summary>
    private string TellCount(bool isBelowGround)
    {
        var all = wonders.FindAll(isBelowGround).ToList();
        var seen = all.Count(sight => visits.Has(sight.Kind, sight.Name));
        if (isBelowGround) return seen == 1 ? "Your first sight. Others light up, too." : $"{seen} of {all.Count} sights seen";
        var later = wonders.Layers[LayerTypeEnum.Space].Select(static sight => sight.Level).Where(level => level > experience.CurrentPlayerLevel).ToList();
        var next = later.Count == all.Count - seen && later.Count > 0 ? $". The next one lights up at level {later.Min()}." : "";
        return $"{seen} of {all.Count} sights in space seen{next}";
    }
}

/// <param name="Gain">The experience for the first visit. Empty for later ones.</param>
/// <param name="Count">How many sights the player has seen.</param>
public readonly record struct WonderNews(string Name, string Fact, string Gain, string Count);
