namespace Quenvell.Game;

/// <summary>Tells what the player has found last in each collection table, and what they could find next.</summary>
public sealed class TableNews(
    PhysicsTableManager tables, ResourcesMediator wallet, BlueprintManager blueprints, StoryMilestones milestones)
{
    /// <summary>The latest find, or <see cref="ResourceTypeEnum.None"/>.</summary>
    public ResourceTypeEnum FindNewest(PhysicsTableTypeEnum table) => table switch
    {
        PhysicsTableTypeEnum.MendeleevTable => tables.UnlockedResources.Keys.LastOrDefault(),
        PhysicsTableTypeEnum.IsotopeTable when tables.UnlockedIsotopes.Count > 0 => PhysicsTableUtils.ResourceOf(tables.UnlockedIsotopes.Keys.Last()),
        PhysicsTableTypeEnum.BosonTable when tables.UnlockedBosonsGroup.Count > 0 => BosonUtils.GetResourceTypeByBoson(tables.UnlockedBosonsGroup.Keys.Last()),
        _ => ResourceTypeEnum.None,
    };

    /// <summary>Tells what the player can do next for this table, or returns an empty text.</summary>
    public string TellNext(PhysicsTableTypeEnum table) => table switch
    {
        _ when tables.CountClaims(table) is > 0 and var claims => claims == 1 ? "A reward waits for you" : $"{claims} rewards wait for you",
        PhysicsTableTypeEnum.MendeleevTable => TellNextElement(),
        PhysicsTableTypeEnum.IsotopeTable => TellNextIsotope(),
        _ => "",
    };

    /// <summary>Whether the resource is an isotope that the player hasn't found yet.</summary>
    public bool IsNew(ResourceTypeEnum resource) => ResourceDiscovery.IsotopeOf(resource) is { } isotope && !tables.PlayerOwnsIsotope(isotope);

    /// <summary>Tells which find it would be for the atlas, or returns an empty text if the resource isn't new.</summary>
    public string TellNew(ResourceTypeEnum resource)
    {
        const PhysicsTableTypeEnum Isotopes = PhysicsTableTypeEnum.IsotopeTable;
        return IsNew(resource) ? $"New for your atlas, {tables.CountFinds(Isotopes) + 1} of {tables.CountFindable(Isotopes)}" : "";
    }

    /// <summary>An isotope that the player can make and hasn't found, or null.</summary>
    public BlueprintSO? FindNextIsotope()
    {
        var found = tables.UnlockedIsotopes.Keys.Select(PhysicsTableUtils.ResourceOf).ToHashSet();
        return blueprints.Blueprints.FirstOrDefault(recipe =>
            recipe.IsIsotope && blueprints.IsBlueprintUnlocked(recipe.Type) && !found.Contains(recipe.MainProduct));
    }

    private string TellNextElement()
    {
        var next = tables.FindMissing(ResourceGroupTypeEnum.Elements).FirstOrDefault();
        return next == ResourceTypeEnum.None ? ""
            : wallet.GetResourceDetailsWindow(next) is not { Advice.Length: > 0 } && !milestones.AreRegionsOpen ? "The rest is far out in space"
            : $"Next: {ResourceTexts.NameOf(next)}. Source: {wallet.TellSource(next, mostPlaces: 1)}";
    }

    /// <summary>Names the number of recipes, since it differs from the number of finds: towns also give away isotopes that the player can't make.</summary>
    private string TellNextIsotope()
    {
        if (FindNextIsotope() is { } next) return $"Next: {next.DisplayName}. Your collider can make it";
        var (known, all) = blueprints.CountFound(isIsotope: true);
        return known < all ? $"{known} of {all} blueprints. Capsules and research bring more" : "";
    }
}
