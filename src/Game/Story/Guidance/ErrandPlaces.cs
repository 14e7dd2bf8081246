namespace Quenvell.Game;

/// <summary>Knows where the player works on an errand, and what he has to get for it first.</summary>
public sealed class ErrandPlaces(IEnumerable<MissionPlaceRule> rules, LevelPassManager levelPass, ResourcesMediator wallet, Injector injector) : IInitializable
{
    private readonly ILookup<MissionTypeEnum, MissionPlaceRule> _rules = rules.ToLookup(static rule => rule.Kind);

    public void Initialize()
    {
        foreach (var rule in _rules.SelectMany(static rules => rules)) injector.Inject(rule);
    }

    /// <summary>Null for what can be done anywhere, and as long as nothing can be done.</summary>
    public MissionPlace? Find(Errand errand)
    {
        if (errand.Place is { } known) return known;
        foreach (var rule in _rules[errand.Kind]) if (rule.Find(errand) is { } place) return place;
        return null;
    }

    /// <inheritdoc cref="Find(Errand)"/>
    public MissionPlace? Find(MissionSO mission) => Find(mission.Errand);

    /// <summary>Nothing leads to errands of this kind, since they can be done anywhere.</summary>
    public bool IsAnywhere(MissionTypeEnum kind) => !_rules.Contains(kind);

    /// <summary>What the player is led to first, since the errand takes it. None while he can only wait for that.</summary>
    public ResourceTypeEnum FindLack(Errand errand) => Find(errand) is { MustWait: false, Lack: var lack } ? lack : ResourceTypeEnum.None;

    /// <summary>What the player lacks there, if all of it waits in the level pass.</summary>
    public ResourceTypeEnum? FindInLevelPass(in MissionPlace place)
    {
        if (place is { Lack: not ResourceTypeEnum.None and var lack, Missing: > 0 and var missing }) return levelPass.CountReady(lack) >= missing ? lack : null;
        if (place.Wait?.Price is not { } price) return null;
        var rest = price.Select(cost => (Resource: cost.Key, Amount: cost.Value - wallet.ReturnResourceValue(cost.Key)))
            .Where(static cost => cost.Amount > 0).ToList();
        return rest.Count > 0 && rest.TrueForAll(cost => levelPass.CountReady(cost.Resource) >= cost.Amount) ? rest[0].Resource : null;
    }
}
