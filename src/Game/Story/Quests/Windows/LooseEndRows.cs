namespace Quenvell.UI;

/// <summary>Shows the loose ends of the story in the quest window. The player claims those that are done, and is led to the others.</summary>
public sealed class LooseEndRows(
    LooseEnds looseEnds, ErrandPlaces places, ErrandTexts texts, WorkAtHand atHand, GuestTerms guests, PriceOutlook outlook)
{
    private List<GameManagerSavableFlagKeysEnum> _order = [];

    /// <summary>Only called when the window opens, so that no row moves beneath the pointer while the player claims several rewards.</summary>
    public void Sort() => _order = [.. looseEnds.FindAll().Select(static end => end.Paid)];

    /// <param name="section">Gets a row for each loose end.</param>
    /// <param name="changed">Called after a claim or a choice, to show the rows again.</param>
    public void Show(Section section, Action changed)
    {
        var ends = looseEnds.FindAll().OrderBy(end => _order.IndexOf(end.Paid)).ToList();
        section.Show("Loose ends", $"{ends.Count - looseEnds.CountLeft()}/{ends.Count}");
        section.Rows.Show<TaskRow, LooseEnd>(ends, (row, end) => Show(row, end, changed));
    }

    private void Show(TaskRow row, LooseEnd end, Action changed)
    {
        var isUnpaid = looseEnds.IsUnpaid(end);
        if (isUnpaid && looseEnds.FindStage(end) is { } stage) row.Show(stage.Title, stage.Brings, end.Sign, 1, 1);
        else row.Show(end.Name, Describe(end), end.Sign, end.Done, end.All, looseEnds.FindStage(end)?.Value ?? 0);
        row.ShowPicture(end.Picture);
        if (end.Guest is { } guest && !isUnpaid) guests.Show(row, guest); // A reward costs nothing.
        var isFinished = end.IsDone && !isUnpaid;
        if (!end.IsDone && !isUnpaid && end.FindPrice?.Invoke() is { } price) row.ShowPrice(price);
        var reward = isFinished ? new GoalReward() : looseEnds.FindRewards(end).First();
        row.ShowRewards(CollectionUtils.ToAmounts(reward.Resources), reward.Experience);
        row.SetState(Goal.StateOf(isFinished, isReady: isUnpaid), hasVideo: false);
        row.Claimed = () =>
        {
            looseEnds.Claim(end);
            changed();
        };
        var isToBeSaved = MustSave(end) && !looseEnds.IsSavedFor(end);
        row.Chosen = end.IsDone || isUnpaid ? null : () =>
        {
            looseEnds.Choose(end);
            changed();
            if (!isToBeSaved) atHand.SetOut(end);
        };
        row.Supplies = end.Errand is { } errand ? places.FindLack(errand) : ResourceTypeEnum.None;
        if (MustSave(end)) row.Way = isToBeSaved ? "Save up" : "Play on";
        row.IsFollowed = looseEnds.IsFollowed(end);
    }

    /// <summary>Whether the player can do nothing for the price of the loose end except save up.</summary>
    private bool MustSave(LooseEnd end) => end is { FindPrice: not null, Errand: { } errand } && texts.TellWait(errand).Length > 0;

    /// <summary>Says when the income will cover the price, and what else helps.</summary>
    private string TellPlan(LooseEnd end, IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        const string keep = "Choose this to keep these from the towns.";
        var wait = outlook.TellWait(price);
        if (!looseEnds.IsSavedFor(end)) return wait.Length > 0 ? $"{wait} at the present income. {keep}" : keep;
        if (wait.Length == 0) return "";
        return outlook.TellShortcut(price) is { Length: > 0 } shortcut ? $"{wait}. {shortcut}." : $"{wait} at the present income.";
    }

    private string Describe(LooseEnd end)
    {
        if (end.IsDone) return end.Outcome;
        if (end.FindPrice is { } findPrice && TellPlan(end, findPrice()) is { Length: > 0 } plan) return plan;
        if (end.Errand is not { } errand || texts.TellWait(errand) is not { Length: > 0 } wait) return end.Describe();
        return end.FindPrice is null && places.FindLack(errand) == ResourceTypeEnum.None
            ? $"{wait}. Meanwhile \"Go there\" takes you to what else can be done."
            : $"{wait}.";
    }
}
