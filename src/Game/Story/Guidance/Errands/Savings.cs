namespace Quenvell.Game;

/// <summary>
/// What the player should keep for open missions: the price of the next number, equation, building, recipe and black hole. After the last quest, this is the
/// price of a larger universe. Nothing leads the player to spend these resources on something else.
/// </summary>
public sealed class Savings(
    EntropyManager entropy, EquationManager equations, StructureManager structures, MachinePlaces machines, BlackHoleMediator blackHoles,
    BlackHoleUpgrades growth, QuestManager quests, Lazy<LooseEnds> looseEnds, GameTime time)
{
    /// <summary>The amounts are also refreshed by time, since sites and machines take resources without a change in the missions.</summary>
    private const double SecondsBetweenLooks = 1;

    private readonly Dictionary<ResourceTypeEnum, double> _amounts = [];
    private int _changes = -1;
    private double _nextLook;

    public double Of(ResourceTypeEnum resource)
    {
        if (_changes != quests.Changes || time.Elapsed >= _nextLook) Refresh();
        return _amounts.GetValueOrDefault(resource);
    }

    private void Refresh()
    {
        _changes = quests.Changes;
        _nextLook = time.Elapsed + SecondsBetweenLooks;
        _amounts.Clear();
        if (quests.Counts(MissionTypeEnum.UnlockVantor)) Add(entropy.NextCost);
        if (quests.Counts(MissionTypeEnum.ClaimEquation)) Add(equations.NextCost);
        if (quests.FindOpen(MissionTypeEnum.BuildCorrect)?.TargetMissionStructureType is { } building
            && structures.GetDataFromSave(building) is { IsBuilt: false } site)
        {
            Add(structures.GetMissing(building, site.Resources));
        }

        if (quests.FindOpen(MissionTypeEnum.ResourceType) is { } product
            && machines.FindStep(product.TargetMissionResourceType, product.TargetMissionValue) is var (_, price))
        {
            Add(price);
        }

        var growsBlackHoles = quests.Counts(MissionTypeEnum.BlackHoleUpgrade) || quests.Counts(MissionTypeEnum.CreateStarburstRegion);
        if (growsBlackHoles && blackHoles.GetDataFromSave().Find(growth.HasEnoughStars) is { } grown) Add(growth.GetPrice(grown));
        if (!quests.IsStoryTold) return;
        foreach (var next in looseEnds.Value.FindPrices()) Add(next);
    }

    private void Add<TAmount>(IReadOnlyDictionary<ResourceTypeEnum, TAmount> price)
        where TAmount : INumber<TAmount>
    {
        foreach (var (resource, amount) in price) _amounts[resource] = _amounts.GetValueOrDefault(resource) + double.CreateSaturating(amount);
    }
}
