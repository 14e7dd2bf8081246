namespace Quenvell.Game;

/// <summary>
/// Calculates what the wallet must hold so that nothing stands still during the longest absence that counts. The result is kept for a minute, since it hardly
/// changes and takes long to calculate late in the game.
/// </summary>
public sealed class NightSupplies(AutomationMediator automation, UpgradesManager upgrades, GameTime time)
{
    private const double SecondsBetweenEstimates = 60;

    private Dictionary<ResourceTypeEnum, int> _needs = [];
    private double _until;

    /// <summary>The amounts that are needed, without the resources that come in fast enough.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, int> Needs
    {
        get
        {
            if (time.Elapsed >= _until) (_needs, _until) = (FindNeeds(), time.Elapsed + SecondsBetweenEstimates);
            return _needs;
        }
    }

    /// <summary>The sources are paid one after another, so none of them can use what a later one makes.</summary>
    private Dictionary<ResourceTypeEnum, int> FindNeeds()
    {
        var night = automation.EvaluateAutomationIncome(upgrades.LongestAbsence, AutomationTypeEnum.Offline, ignoreMaxEvaluatedTime: true);
        IEnumerable<IAutomationEvaluationReturnData>[] turns =
        [
            night.EvaluatedGravitons.Values.Where(static graviton => graviton.OfflineReference is { HasConveyorBelt: true }),
            .. night.EvaluatedProducers.Values.Select(static feature => feature.Values),
        ];
        var used = new Dictionary<ResourceTypeEnum, double>();
        var needs = new Dictionary<ResourceTypeEnum, int>();
        foreach (var turn in turns)
        {
            foreach (var work in turn)
            {
                foreach (var (resource, amount) in work.RequiredResources) CollectionUtils.AddValueToResources(used, resource, amount);
                foreach (var (resource, amount) in work.ProductionResources) CollectionUtils.AddValueToResources(used, resource, -(double)amount);
            }

            foreach (var (resource, amount) in used)
                if (amount > needs.GetValueOrDefault(resource)) needs[resource] = int.CreateSaturating(amount);
        }

        return needs;
    }
}
