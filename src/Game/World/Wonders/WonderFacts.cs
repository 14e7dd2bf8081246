namespace Quenvell.Game;

/// <summary>Tells what is special about a wonder. The first visit pays some experience.</summary>
public sealed class WonderFacts(WondersSO wonders, WonderVisits visits, SpaceSights sights, ExperienceManager experience)
{
    private const int VisitsPerLevel = 10;

    /// <summary>Raised when the player comes to a new sight in space. Golden letters tell of it, and then call <see cref="Count"/>.</summary>
    public event Action<Wonder>? SightFound;

    public bool IsNew(Wonder wonder) => !visits.Has(wonder);

    /// <summary>Counts the visit, and returns what the player learns and gets by it. Returns null if golden letters do both.</summary>
    public WonderNews? Visit(Wonder wonder)
    {
        if (!IsNew(wonder) || wonders.AreBelowGround(wonder.Kind) || SightFound is not { } celebrate) return Count(wonder);
        celebrate(wonder);
        return null;
    }

    /// <summary>Must be called when the player can read the words, so that no sight counts that they haven't noticed.</summary>
    public WonderNews Count(Wonder wonder)
    {
        var (name, fact) = wonders.Describe(wonder.Kind, wonder.Looks.Place);
        var gain = visits.Add(wonder) ? $"+{NumberUtils.ToShortScale(experience.PayFor(VisitsPerLevel))} XP" : "";
        return new WonderNews(name, fact, gain, TellCount(wonder));
    }

    /// <summary>Tells how many sights the player has seen, in space or below the ground, and where the next one in space is.</summary>
    private string TellCount(Wonder here)
    {
        var isBelowGround = wonders.AreBelowGround(here.Kind);
        var all = wonders.FindAll(isBelowGround).ToList();
        var seen = all.Count(sight => visits.Has(sight.Kind, sight.Name));
        if (isBelowGround) return seen == 1 ? "Your first sight. Others light up, too." : $"{seen} of {all.Count} sights seen";
        if (seen == all.Count) return $"You have seen all {seen} sights in space";
        var next = sights.FindNew(here.Above) is { } sight ? $". The next: {GuideDirections.TellWay(Wonder.AboveOf(sight.Place) - here.Above, "here")}" : "";
        return $"{seen} of {all.Count} sights in space seen{next}";
    }
}

/// <param name="Gain">The experience for the first visit. Empty for later ones.</param>
/// <param name="Count">How many sights the player has seen.</param>
public readonly record struct WonderNews(string Name, string Fact, string Gain, string Count);
