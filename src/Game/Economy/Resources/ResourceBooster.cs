namespace Quenvell.Game;

/// <summary>Multiplies income while one of the global boosters runs. Of several, the last one counts.</summary>
public sealed class ResourceBooster : IInitializable
{
    private readonly TimeManager _timeManager;
    private readonly ResourcesDetailsSO _catalogue;
    private int _factor = 1;

    public ResourceBooster(SignalBus signalBus, Lifetime lifetime, TimeManager timeManager, ResourcesDetailsSO catalogue)
    {
        (_timeManager, _catalogue) = (timeManager, catalogue);
        signalBus.Subscribe<RegisterTimeSignal>(OnTimerStarted, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<InitializeMainCameraSignal>(FindFactor, lifetime);
    }

    /// <summary>Boosters run on while the game is closed, and what ended meanwhile is paid in the first tick.</summary>
    public void Initialize() => FindFactor();

    /// <summary>Expenses and special resources, such as currencies, stay as they are.</summary>
    public double Boost(ResourceTypeEnum resource, double amount) =>
        amount > 0 && _catalogue.Resources.GetValueOrDefault(resource)?.ResourceGroupType != ResourceGroupTypeEnum.Specials ? amount * _factor : amount;

    private void OnTimerStarted(RegisterTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.Boost) _factor = GlobalBoosters.Factors.GetValueOrDefault(signal.UID, _factor);
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.Boost) _factor = 1;
    }

    private void FindFactor() => _factor = GlobalBoosters.FindRunning(_timeManager) is { } running ? GlobalBoosters.Factors[running] : 1;
}
