namespace Quenvell.Tests;

/// <summary>Listens for the books from the first moment of a start.</summary>
internal sealed class Bookkeeper
{
    public Bookkeeper(SignalBus signals, Books books)
    {
        signals.Subscribe<PlayerStorageCollectSignal>(books.Gather);
        signals.Subscribe<PlayerStorageUnloadSignal>(books.Unload);
        signals.Subscribe<ExperienceSignal>(books.Learn);
        signals.Subscribe<ResourceSignal>(signal => books.Pay(signal.ResourceType, signal.Value));
        signals.Subscribe<BonusResourceSignal>(signal => books.Pay(signal.ResourceType, signal.Value));
        signals.Subscribe<ResourcesSignal>(signal =>
        {
            foreach (var (resource, amount) in signal.Resources) books.Pay(resource, amount);
        });
        signals.Subscribe<BonusResourcesSignal>(signal =>
        {
            foreach (var (resource, amount) in signal.Resources) books.Pay(resource, amount);
        });
    }
}
