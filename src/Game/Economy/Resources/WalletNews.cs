namespace Quenvell.Game;

/// <summary>Reports changed balances towards the end of the tick: each one once, and only when all changes are booked.</summary>
public sealed class WalletNews(ResourcesMediator wallet, SignalBus signalBus) : ITickStep
{
    private List<ResourceTypeEnum> _changed = [];
    private List<ResourceTypeEnum> _telling = [];

    /// <summary>After the world and before the interface, which shows the new balances in the same frame.</summary>
    public TickStage Stage => TickStage.World;

    public void Note(ResourceTypeEnum resource)
    {
        if (!_changed.Contains(resource)) _changed.Add(resource);
    }

    /// <summary>Subscribers may spend something at once. Such a change is reported in the next tick.</summary>
    public void Run()
    {
        (_changed, _telling) = (_telling, _changed);
        foreach (var resource in _telling)
        {
            signalBus.Fire(new UpdateResourceViewsSignal { ResourceType = resource, ResourceValue = wallet.ReturnResourceValue(resource) });
        }

        _telling.Clear();
    }
}
