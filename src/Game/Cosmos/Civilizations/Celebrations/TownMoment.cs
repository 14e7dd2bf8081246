namespace Quenvell.UI;

/// <summary>Tells the player that a people has settled on one of their planets, or that a town has reached a new stage.</summary>
public sealed class TownMoment : GoldenMoment
{
    private const float SecondsToRing = 1.6f;

    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;

    private CivilizationManager _civilizations = null!;
    private PlanetManager _planets = null!;
    private TownStages _stages = null!;
    private PlayerFollowPlanetSystem _follow = null!;
    private Celebrations _celebrations = null!;
    private SignalBus _signalBus = null!;
    private CivilizationData _people = null!;
    private string _planetBeside = "";

    /// <summary>At another planet, the player would think that the news was about that one.</summary>
    protected override bool IsOutOfSight => _follow.PlanetUID != _planetBeside;

    /// <summary>Seconds for which the town celebrates.</summary>
    protected override float SecondsToSee => 3.6f;

    /// <summary>The letters wait until the player has seen how a ring rises from the planet.</summary>
    protected override bool IsDue => !_celebrations.HasNewRing(_people.UID) || _celebrations.Feast.SecondsAt(_people.UID) >= SecondsToRing;

    public void Init(
        CivilizationManager civilizations, PlanetManager planets, TownStages stages, PlayerFollowPlanetSystem follow, Celebrations celebrations,
        SignalBus signalBus) =>
        (_civilizations, _planets, _stages, _follow, _celebrations, _signalBus) = (civilizations, planets, stages, follow, celebrations, signalBus);

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<CreateCivilizationSignal>(OnSettled, Object.Lifetime);
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, Object.Lifetime);
    }

    protected override void Write()
    {
        _caption.Text = _civilizations.NameOf(_people).ToUpperInvariant();
        if (TownStages.DeliveriesTo(_people) > 0)
        {
            _title.Text = $"Now a {_stages.StageOf(_people).Name.ToLowerInvariant()}";
            _next.Text = $"It has {_stages.StageOf(_people).Brings} now" + (_stages.TellGift(_people) is { Length: > 0 } gift ? $", and {gift} for you" : "");
        }
        else
        {
            var towns = _civilizations.GetDataFromSave();
            var isKnown = towns.Exists(town => town != _people && town.CivilizationType == _people.CivilizationType);
            _title.Text = towns.Count == 1 ? "You are not alone" : isKnown ? "Word gets around" : "New neighbours";
            var fire = isKnown ? "Another campfire of theirs" : "A campfire";
            _next.Text = _planets.GetDataFromSave(_people.UID) is { } home ? $"{fire} burns on {_planets.GetFullName(home)}" : "";
        }
    }

    private void OnSettled(CreateCivilizationSignal signal)
    {
        if (_civilizations.GetDataFromSave(signal.UID) is not { } people) return;
        Celebrate(people);
    }

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (_civilizations.GetDataFromSave(signal.UID) is not { } people || !_stages.HasRisen(people)) return;
        Celebrate(people);
    }

    private void Celebrate(CivilizationData people)
    {
        _people = people;
        _planetBeside = _follow.PlanetUID;
        if (_stages.HasRing(people)) CelebrateFirst(); // The town's window opens again soon and would cover the letters.
        else Celebrate();
    }
}
