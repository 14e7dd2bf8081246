namespace Quenvell.Game;

/// <summary>Lets a town celebrate who has come and what the player has brought, as soon as he sees it.</summary>
public sealed class Celebrations(
    CivilizationMediator civilizations, TownStages stages, WindowsModel windows, SignalBus signalBus, GameTime time, Lifetime lifetime)
    : IInitializable, ITickable
{
    private (string UID, float GrowthBefore, bool IsGreat)? _next;

    internal TownFeast Feast { get; } = new(time);

    public void Initialize()
    {
        signalBus.Subscribe<CreateCivilizationSignal>(signal => _next = (signal.UID, 0, IsNew(signal.CivilizationType)), lifetime);
        signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, lifetime);
    }

    public void Tick()
    {
        if (_next is not { } next || windows.HidesWorld) return;
        Feast.Begin(next.UID, next.GrowthBefore, next.IsGreat);
        _next = null;
    }

    /// <summary>Nobody of that kind lives anywhere else.</summary>
    private bool IsNew(CivilizationTypeEnum kind) => civilizations.GetDataFromSave().Count(people => people.CivilizationType == kind) <= 1;

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (civilizations.GetDataFromSave(signal.UID) is not { } people) return;
        var first = _next is { } next && next.UID == signal.UID ? next : (signal.UID, GrowthBefore: stages.GrowthBefore(people), IsGreat: false);
        _next = first with { IsGreat = first.IsGreat || stages.HasRisen(people) };
    }
}
