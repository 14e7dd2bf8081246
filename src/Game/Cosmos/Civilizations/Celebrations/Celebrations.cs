namespace Quenvell.Game;

/// <summary>Lets a town celebrate when its people have settled or the player has brought something, as soon as the player can see the town.</summary>
public sealed class Celebrations(
    CivilizationMediator civilizations, TownStages stages, WindowsModel windows, SignalBus signalBus, GameTime time, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>The camera moves away after this time, while the last rockets still fly.</summary>
    private const float SecondsOfHousewarming = FireworksPainter.Seconds - 1.4f;

    /// <summary>Long enough to see a ring rise, or all peoples, and to read the golden letters.</summary>
    private const float SecondsOfCity = 5.4f, SecondsOfMetropolis = 7, SecondsOfLastPeople = 7;

    private (string UID, float GrowthBefore, bool IsGreat)? _next;
    private string _seen = "";
    private float _secondsToSee;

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

    /// <summary>Whether the player should see the celebration on the planet from nearby, since a people has settled there or has built a ring.</summary>
    public bool IsWorthSeeing(string planet) => planet == _seen && (_next?.UID == planet || Feast.SecondsAt(planet) < _secondsToSee);

    /// <summary>Whether the planet has a great celebration: for a new ring of a city or a metropolis, or because the last people has come.</summary>
    public bool IsSpectacle(string planet) => IsWorthSeeing(planet) && _secondsToSee > SecondsOfHousewarming;

    /// <summary>Returns how much of a town the player sees. While it celebrates, something new is still being built.</summary>
    public float GrowthOf(CivilizationData town) => Feast.GrowthOf(town.UID, stages.GrowthOf(town));

    private void OnSettled(CreateCivilizationSignal signal)
    {
        var isFirstOfKind = civilizations.GetDataFromSave().Count(people => people.CivilizationType == signal.CivilizationType) <= 1;
        (_seen, _secondsToSee) = (signal.UID, isFirstOfKind && civilizations.AreAllMet ? SecondsOfLastPeople : SecondsOfHousewarming);
        _next = (signal.UID, 0, isFirstOfKind);
    }

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (civilizations.GetDataFromSave(signal.UID) is not { } people) return;
        var hasRisen = stages.HasRisen(people);
        if (!hasRisen && _next is { IsGreat: true } great && great.UID != signal.UID) return; // The new stage of the other town is worth more.
        var first = _next is { } next && next.UID == signal.UID ? next : (signal.UID, GrowthBefore: stages.GrowthBefore(people), IsGreat: false);
        _next = first with { IsGreat = first.IsGreat || hasRisen };
        if (!hasRisen || !stages.HasRing(people)) return;
        _next = (signal.UID, stages.GrowthOf(people) - SettlementPainter.RingsWay, IsGreat: true); // The whole ring rises while the player watches.
        (_seen, _secondsToSee) = (signal.UID, stages.IsGrown(people) ? SecondsOfMetropolis : SecondsOfCity);
    }
}
