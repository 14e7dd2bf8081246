namespace Quenvell.Game;

/// <summary>Lets a town celebrate when its people have settled or the player has brought something, as soon as the player can see the town.</summary>
public sealed class Celebrations(
    CivilizationMediator civilizations, TownStages stages, WindowsModel windows, SignalBus signalBus, GameTime time, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>The camera moves away after this time, while the last rockets still fly.</summary>
    private const float SecondsOfHousewarming = FireworksPainter.Seconds - 1.4f;

    private (string UID, float GrowthBefore, bool IsGreat)? _next;
    private string _newest = "";

    internal TownFeast Feast { get; } = new(time);

    public void Initialize()
    {
        signalBus.Subscribe<CreateCivilizationSignal>(OnSettled, lifetime);
        signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, lifetime);
    }

    public void Tick()
    {
        if (_next is not { } next || windows.HidesWorld) return;
        Feast.Begin(next.UID, next.GrowthBefore, next.IsGreat);
        _next = null;
    }

    /// <summary>Whether the people on the planet are celebrating that they have just settled there.</summary>
    public bool IsHousewarming(string planet) => planet == _newest && (_next?.UID == planet || Feast.SecondsAt(planet) < SecondsOfHousewarming);

    private void OnSettled(CreateCivilizationSignal signal)
    {
        var isFirstOfKind = civilizations.GetDataFromSave().Count(people => people.CivilizationType == signal.CivilizationType) <= 1;
        _newest = signal.UID;
        _next = (signal.UID, 0, isFirstOfKind);
    }

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (civilizations.GetDataFromSave(signal.UID) is not { } people) return;
        var first = _next is { } next && next.UID == signal.UID ? next : (signal.UID, GrowthBefore: stages.GrowthBefore(people), IsGreat: false);
        _next = first with { IsGreat = first.IsGreat || stages.HasRisen(people) };
    }
}
