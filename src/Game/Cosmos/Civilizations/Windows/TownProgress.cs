/*
 * Fills the panel from the town's deliveries, its production cycle and its open wishes. Show looks
 * up the stage reached, marks it on the scale and in the list of names, then writes the forecast,
 * the gain and the yield. The forecast comes from TellNext, which weighs waiting for wishes to
 * return against making the missing goods. Flash is separate, so Show can run without it.
 */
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

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly ReturningWishes _returning = null!;
    [Service] private readonly MakingAdvice _making = null!;
    [Service] private readonly TownWishes _wishes = null!;
    [Service] private readonly TownStages _stages = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly Styles _styles = null!;

    public void Show(CivilizationData town)
    {
        var reached = _stages.Find(TownStages.DeliveriesTo(town));
        _kardashev.Count = _stages.Count;
        _kardashev.Reached = reached;
        // The items are the stage indices from 0. The cast drops a fraction, so 2.6 would mark
        // stage 2.
        _stageNames.Show<Label, int>([.. Enumerable.Range(0, _stages.Count)], (name, stage) =>
        {
            name.Text = _stages[stage].Name;
            _styles.Apply(name, stage == (int)reached ? "step.label.chosen" : "step.label");
        });
        _next.Text = TellNext(town);
        _gain.Text = _stages.TellGain(town);
        // First throws if no cycle has the UID of this town.
        var cycle = _civilizations.GetCycles().First(cycle => cycle.UID == town.UID);
        _gifts.Show(CollectionUtils.ToAmounts(cycle.Yield), "+");
        _period.Text = $"Every {TimeUtils.ToLength(cycle.Seconds)}";
    }

    public void Flash() => _flash.Play();

    /// <summary>If a machine can make the goods for the last wish before others come again, names them, as in "possible in 9m with 30 limestone".</summary>
    private string TellNext(CivilizationData town)
    {
        if (_stages.FindNext(town, 0) is not { } next) return _stages.TellNext(town, 0);
        var seconds = _returning.SecondsTo(town, next);
        // Making goods matters only if there is a wait and one delivery beyond those grantable now
        // is enough: with 2 grantable wishes, 3 must raise the town.
        if (seconds > 0 && _stages.Rises(town, _wishes.CountGrantable(town) + 1))
        {
            // Rounds up what is lacking: a wish for 30 with 20.5 in stock needs 10 more. Covered
            // wishes drop out, as do goods that take as long as the wait or longer. The text names
            // the full amount of the wish, not the missing part.
            var made =
                from wish in _wishes.FindOpen(town)
                let missing = (int)Math.Ceiling(wish.Value - _wallet.ReturnResourceValue(wish.DeliveryResourceType))
                where missing > 0
                let secondsToMake = _making.SecondsToMake(wish.DeliveryResourceType, missing)
                where secondsToMake < seconds
                orderby secondsToMake
                select $"{_stages.TellNext(town, secondsToMake)} with {ResourceTexts.Tell(wish.DeliveryResourceType, wish.Value)}";
            // The quickest goods come first; without a match this is null and the plain wait is
            // told.
            if (made.FirstOrDefault() is { } text) return text;
        }

        return _stages.TellNext(town, seconds);
    }
}
