namespace Quenvell.UI;

/// <summary>Shows how far a town has grown, what it makes now and what its next stage will bring.</summary>
public sealed class TownProgress : SceneComponent
{
    [Content] private readonly Label _period = null!;
    [Content] private readonly Amounts _gifts = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Milestones _kardashev = null!;
    [Content] private readonly ItemList _stageNames = null!;
    [Content] private readonly Flash _flash = null!;

    private CivilizationManager _civilizations = null!;
    private ReturningWishes _returning = null!;
    private TownStages _stages = null!;
    private Styles _styles = null!;

    public void Init(CivilizationManager civilizations, ReturningWishes returning, TownStages stages, Styles styles) =>
        (_civilizations, _returning, _stages, _styles) = (civilizations, returning, stages, styles);

    public void Show(CivilizationData town)
    {
        var reached = _stages.Find(TownStages.DeliveriesTo(town));
        _kardashev.Count = _stages.Count;
        _kardashev.Reached = reached;
        _stageNames.Show<Label, int>([.. Enumerable.Range(0, _stages.Count)], (name, stage) =>
        {
            name.Text = _stages[stage].Name;
            _styles.Apply(name, stage == (int)reached ? "step.label.chosen" : "step.label");
        });
        _next.Text = _stages.TellNext(town, _stages.FindNext(town, 0) is { } next ? _returning.SecondsTo(town, next) : 0);
        _gain.Text = _stages.TellGain(town);
        var cycle = _civilizations.GetCycles().First(cycle => cycle.UID == town.UID);
        _gifts.Show(CollectionUtils.ToAmounts(cycle.Yield), "+");
        _period.Text = $"Every {TimeUtils.ToLength(cycle.Seconds)}";
    }

    public void Flash() => _flash.Play();
}
