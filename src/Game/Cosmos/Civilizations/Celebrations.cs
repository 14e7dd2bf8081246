namespace Quenvell.Game;

/// <summary>Lets a town celebrate who has come and what the player has brought, as soon as he sees it.</summary>
public sealed class Celebrations(
    CivilizationMediator civilizations, TownStages stages, WindowsModel windows, SignalBus signalBus, GameTime time, Lifetime lifetime)
    : IInitializable, ITickable
{
    private (string UID, float GrowthBefore)? _next;

    internal TownFeast Feast { get; } = new(time);

    public void Initialize()
    {
        signalBus.Subscribe<CreateCivilizationSignal>(signal => _next = (signal.UID, 0), lifetime);
        signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, lifetime);
    }

    public void Tick()
    {
        if (_next is not { } next || windows.HidesWorld) return;
        Feast.Begin(next.UID, next.GrowthBefore);
        _next = null;
    }

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (_next?.UID != signal.UID && civilizations.GetDataFromSave(signal.UID) is { } people) _next = (signal.UID, stages.GrowthBefore(people));
    }
}
