namespace Quenvell.UI;

/// <summary>Tells the player that a people has settled on one of their planets, or that a town has reached a new stage.</summary>
public sealed class TownMoment : GoldenMoment
{
    private const float SecondsToRing = 1.6f;

    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly ItemList _peoples = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly TownStages _stages = null!;
    [Service] private readonly UnmetPeoples _unmet = null!;
    [Service] private readonly PlayerFollowPlanetSystem _follow = null!;
    [Service] private readonly Celebrations _celebrations = null!;
    [Service] private readonly TownSpectacle _spectacle = null!;
    [Service] private readonly PlanetMediator _places = null!;
    [Service] private readonly ThingsOnScreen _things = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private CivilizationData _people = null!;
    private string _planetBeside = "";

    /// <summary>At another planet, the player would think that the news was about that one.</summary>
    protected override bool IsOutOfSight => _follow.PlanetUID != _planetBeside;

    protected override Box Subject =>
        _planets.GetDataFromSave(_people.UID) is { } home && _places.GetCurrentPlanetPosition(home.UID) is { } place && _planets.GetCategory(home) is { } kind
            ? _things.BodyOf(home, place, kind.Radius)
            : default;

    /// <summary>Seconds for which the town celebrates. All peoples together take longer to look at.</summary>
    protected override float LeastSeconds => _peoples.Object.Active ? 5 : 3.6f;

    /// <summary>The letters wait until the player has seen how a ring rises from the planet.</summary>
    protected override bool IsDue => !_celebrations.IsSpectacle(_people.UID) || _celebrations.Feast.SecondsAt(_people.UID) >= SecondsToRing;

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<CreateCivilizationSignal>(OnSettled, Object.Lifetime);
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, Object.Lifetime);
    }

    protected override void Write()
    {
        _caption.Text = _civilizations.NameOf(_people).ToUpperInvariant();
        _peoples.Object.Active = false;
        if (TownStages.DeliveriesTo(_people) > 0)
        {
            _title.Text = $"Now a {_stages.StageOf(_people).Name.ToLowerInvariant()}";
            _next.Text = $"It has {_stages.StageOf(_people).Brings} now" + (_stages.TellGift(_people) is { Length: > 0 } gift ? $", and {gift} for you" : "");
        }
        else
        {
            var towns = _civilizations.GetDataFromSave();
            var isKnown = towns.Exists(town => town != _people && town.CivilizationType == _people.CivilizationType);
            var areAllHere = !isKnown && _unmet.AreAllMet;
            _title.Text = towns.Count == 1 ? "You are not alone" : areAllHere ? "All ten are here" : isKnown ? "Word gets around" : "New neighbours";
            if (areAllHere) ShowAll(towns);
            var fire = !isKnown ? "A campfire" : towns.Count % 2 == 0 ? "Another campfire of theirs" : "They told their cousins. A new campfire";
            _next.Text = _planets.GetDataFromSave(_people.UID) is { } home ? $"{fire} burns on {_planets.GetFullName(home)}" : "";
        }
    }

    /// <summary>Shows the largest town of each people, in the order in which they came.</summary>
    private void ShowAll(List<CivilizationData> towns)
    {
        var largest = towns.GroupBy(static town => town.CivilizationType).Select(people => people.MaxBy(_stages.GrowthOf)!).ToList();
        _peoples.Object.Active = true;
        _peoples.Show<PromisePicture, CivilizationData>(largest, (picture, town) => picture.Show(new Promise(PromiseKindEnum.Town, "", "")
        {
            Planet = _planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = _stages.GrowthOf(town),
        }));
    }

    private void OnSettled(CreateCivilizationSignal signal)
    {
        if (_civilizations.GetDataFromSave(signal.UID) is not { } people) return;
        Celebrate(people, isFirst: true); // Otherwise the signpost would appear for a moment before the letters.
        if (_celebrations.IsSpectacle(people.UID)) _waits.Start(() => _spectacle.Watch(people));
    }

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (_civilizations.GetDataFromSave(signal.UID) is not { } people || !_stages.HasRisen(people)) return;
        Celebrate(people, isFirst: _stages.HasRing(people)); // The town's window opens again soon and would cover the letters.
    }

    private void Celebrate(CivilizationData people, bool isFirst)
    {
        _people = people;
        _planetBeside = _follow.PlanetUID;
        if (isFirst) CelebrateFirst();
        else Celebrate();
    }
}
