namespace Quenvell.UI;

/// <summary>Leads from the billboard of a planet to its town, or to the peoples that could settle there.</summary>
public sealed class TownEntrance : SceneComponent
{
    [Content] private readonly Button _buttonCivilization = null!;
    [Content] private readonly Label _settleNote = null!;
    [Content] private readonly Widget _mark = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly GoodTrades _trades = null!;
    [Service] private readonly TownStages _stages = null!;
    [Service] private readonly UnmetPeoples _unmet = null!;
    [Service] private readonly PlanetVisit _visit = null!;
    [Service] private readonly Styles _styles = null!;

    private PlanetData? _planet;
    private bool _isWaiting;

    /// <summary>Whether the signpost leads the player here. A flag then marks the button if somebody waits for them.</summary>
    public bool IsGoal { set => _mark.Active = value && _isWaiting; }

    public void Show(PlanetData planet)
    {
        _planet = planet;
        var people = _civilizations.GetDataFromSave(planet.UID);
        var isWelcoming = people is not null || _unmet.CanAnybodyCome(planet);
        _settleNote.Active = !isWelcoming;
        if (!isWelcoming) _settleNote.Text = _unmet.TellMissing(planet);
        _isWaiting = people is null ? _unmet.CanCome(planet) : _trades.IsAnyIn(people);
        var isDue = people is null ? isWelcoming : _isWaiting;
        var text = _buttonCivilization.Find<Label>("Text");
        text.Text = people is null ? "Settle" : $"Visit the {_stages.StageOf(people).Name.ToLowerInvariant()}";
        _styles.Apply(_buttonCivilization, isDue ? "button.green" : isWelcoming ? "button.violet" : "button.quiet");
        _styles.Apply(text, isDue ? "button.green.text" : "button.violet.text");
    }

    protected override void Created() => _buttonCivilization.Clicked += () => _visit.Begin(_planet!);
}
