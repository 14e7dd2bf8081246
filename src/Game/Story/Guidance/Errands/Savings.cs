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
    private readonly Dictionary<ResourceTypeEnum, (string Goal, double Amount)> _greatest = [];
    private int _changes = -1;
    private double _nextLook;

    public double Of(ResourceTypeEnum resource)
    {
        if (_changes != quests.Changes || time.Elapsed >= _nextLook) Refresh();
        return _amounts.GetValueOrDefault(resource);
    }

    /// <summary>Returns the title of the mission for which the player saves most of the resource. Empty if they save nothing of it.</summary>
    public string GoalOf(ResourceTypeEnum resource) => Of(resource) > 0 ? _greatest[resource].Goal : "";

    private void Refresh()
    {
        _changes = quests.Changes;
        _nextLook = time.Elapsed + SecondsBetweenLooks;
        _amounts.Clear();
        _greatest.Clear();
        if (quests.FindOpen(MissionTypeEnum.UnlockVantor) is { } number) Add(entropy.NextCost, number.MissionTitle);
        if (quests.FindOpen(MissionTypeEnum.ClaimEquation) is { } equation) Add(equations.NextCost, equation.MissionTitle);
        if (quests.FindOpen(MissionTypeEnum.BuildCorrect) is { TargetMissionStructureType: var building } construction
            && structures.GetDataFromSave(building) is { IsBuilt: false } site)
        {
            Add(structures.GetMissing(building, site.Resources), construction.MissionTitle);
        }

        if (quests.FindOpen(MissionTypeEnum.ResourceType) is { } product
            && machines.FindStep(product.TargetMissionResourceType, product.TargetMissionValue) is var (_, price))
        {
            Add(price, product.MissionTitle);
        }

        if ((quests.FindOpen(MissionTypeEnum.BlackHoleUpgrade) ?? quests.FindOpen(MissionTypeEnum.CreateStarburstRegion)) is { } upgrade
            && blackHoles.GetDataFromSave().Find(growth.HasEnoughStars) is { } grown)
        {
            Add(growth.GetPrice(grown), upgrade.MissionTitle);
        }

        if (!quests.IsStoryTold) return;
        foreach (var (goal, next) in looseEnds.Value.FindPrices()) Add(next, goal);
    }

    private void Add<TAmount>(IReadOnlyDictionary<ResourceTypeEnum, TAmount> price, string goal)
        where TAmount : INumber<TAmount>
    {
        foreach (var (resource, cost) in price)
        {
            var amount = double.CreateSaturating(cost);
            _amounts[resource] = _amounts.GetValueOrDefault(resource) + amount;
            if (amount > _greatest.GetValueOrDefault(resource).Amount) _greatest[resource] = (goal, amount);
        }
    }
}
