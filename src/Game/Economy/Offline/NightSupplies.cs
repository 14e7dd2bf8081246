namespace Quenvell.Game;

/// <summary>
/// Calculates how much more the player's helpers use than make during a night. The wallet has to hold that much. The result is kept for a minute, since it
/// hardly changes and takes long to calculate late in the game.
/// </summary>
public sealed class NightSupplies(AutomationMediator automation, UpgradesManager upgrades, GameTime time)
{
    private const double SecondsBetweenEstimates = 60;

    private Dictionary<ResourceTypeEnum, int> _needs = [];
    private double _until;

    /// <summary>Only resources that don't come in fast enough.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, int> Needs
    {
        get
        {
            if (time.Elapsed >= _until) (_needs, _until) = (FindNeeds(), time.Elapsed + SecondsBetweenEstimates);
            return _needs;
        }
    }

    private Dictionary<ResourceTypeEnum, int> FindNeeds()
    {
        var night = automation.EvaluateAutomationIncome(upgrades.Night, AutomationTypeEnum.Offline, ignoreMaxEvaluatedTime: true);
        IEnumerable<IAutomationEvaluationReturnData> work =
        [
            .. night.EvaluatedGravitons.Values.Where(static graviton => graviton.OfflineReference is { HasConveyorBelt: true }),
            .. night.EvaluatedProducers.Values.SelectMany(static feature => feature.Values),
        ];
        var used = new Dictionary<ResourceTypeEnum, double>();
        foreach (var done in work)
        {
            foreach (var (resource, amount) in done.RequiredResources) CollectionUtils.AddValueToResources(used, resource, amount);
            foreach (var (resource, amount) in done.ProductionResources) CollectionUtils.AddValueToResources(used, resource, -(double)amount);
        }

        return used.Where(static need => need.Value > 0).ToDictionary(static need => need.Key, static need => int.CreateSaturating(need.Value));
    }
}
