namespace Quenvell.Game;

/// <summary>What comes in by itself each second. It hardly changes within a minute, and late in the game it takes long to reckon.</summary>
public sealed class ExpectedIncome(OfflineMediator income, GameTime time)
{
    private const double SecondsBetweenEstimates = 60;

    private Dictionary<ResourceTypeEnum, double> _rates = [];
    private double _next;

    public double Of(ResourceTypeEnum resource)
    {
        if (time.Elapsed >= _next) (_rates, _next) = (income.EvaluateOnlineNetGlobal(), time.Elapsed + SecondsBetweenEstimates);
        return _rates.GetValueOrDefault(resource);
    }
}
