namespace Quenvell.Game;

/// <summary>Finds where the player works on an errand, and which resource they need for it first.</summary>
public sealed class ErrandPlaces(
    IEnumerable<MissionPlaceRule> rules, LevelPassManager levelPass, ResourcesMediator wallet, Destination destination, SignalBus signalBus, GameTime time)
{
    private readonly ILookup<MissionTypeEnum, MissionPlaceRule> _rules = rules.ToLookup(static rule => rule.Kind);
    private readonly TickMemory<(Errand Errand, Vector3? Destination), MissionPlace?> _found = new(time, signalBus);

    /// <summary>Returns null for an errand that can be done anywhere, and while nothing can be done for the errand.</summary>
    public MissionPlace? Find(Errand errand) =>
        errand.Place ?? _found.Find((errand, destination.Place?.Position), this, static (question, places) => places.Search(question.Errand));

    /// <inheritdoc cref="Find(Errand)"/>
    public MissionPlace? Find(MissionSO mission) => Find(mission.Errand);

    /// <summary>Whether errands of this kind can be done anywhere, so that the player isn't led to them.</summary>
    public bool IsAnywhere(MissionTypeEnum kind) => !_rules.Contains(kind);

    /// <summary>The resource that the errand needs and that the player is led to first. None if the player can only wait for the resource.</summary>
    public ResourceTypeEnum FindLack(Errand errand) => Find(errand) is { MustWait: false, Lack: var lack } ? lack : ResourceTypeEnum.None;

    /// <summary>Returns a missing resource if the rewards in the level pass cover all that is missing for this place, otherwise null.</summary>
    public ResourceTypeEnum? FindInLevelPass(in MissionPlace place)
    {
        if (place is { Lack: not ResourceTypeEnum.None and var lack, Missing: > 0 and var missing }) return levelPass.CountReady(lack) >= missing ? lack : null;
        if (place.Wait?.Price is not { } price) return null;
        var rest = price.Select(cost => (Resource: cost.Key, Amount: cost.Value - wallet.ReturnResourceValue(cost.Key)))
            .Where(static cost => cost.Amount > 0).ToList();
        return rest.Count > 0 && rest.TrueForAll(cost => levelPass.CountReady(cost.Resource) >= cost.Amount) ? rest[0].Resource : null;
    }

    private MissionPlace? Search(Errand errand)
    {
        foreach (var rule in _rules[errand.Kind]) if (rule.Find(errand) is { } place) return place;
        return null;
    }
}
