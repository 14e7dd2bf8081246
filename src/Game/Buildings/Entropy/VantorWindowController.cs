/*
 * Lists the numbers as rows that are bought, locked or for sale, and fills them again when
 * resources change. Open remembers which number was just found and Enabled highlights its row, so
 * Open has to come first. A purchase goes through EntropyManager.Claim, which also fires the
 * signal that closes the window.
 */
namespace Quenvell.UI;

/// <summary>The window of the six numbers. Shows those that are found, and of the others the price or the quest that they wait for.</summary>
public sealed class VantorWindowController : SceneComponent, IOpenedBy<OpenVantorWindowAfterClaimedSignal>
{
    private static readonly string[] Places = ["first", "second", "third", "fourth", "fifth", "sixth"];

    [Content] private readonly ItemList _numbers = null!;

    [Service] private readonly EntropyManager _entropy = null!;
    [Service] private readonly EntropySO _settings = null!;
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private int _justFound;

    public void Open(OpenVantorWindowAfterClaimedSignal signal) => _justFound = signal.VantorNumberEnum - 1;

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
        // Needs the rows that Refresh has just filled. _justFound counts from 1 and the rows from
        // 0; 0 means that there is nothing to celebrate.
        if (_justFound > 0) _numbers.Rows.ElementAt(_justFound - 1).Get<StepRow>()!.Celebrate();
        // Keeps a later, ordinary opening from celebrating the same number again.
        _justFound = 0;
    }

    private void Refresh() => _numbers.Show<StepRow, VantorNumberSO>(_settings.Numbers, Show);

    private void Show(StepRow row, VantorNumberSO number)
    {
        var place = _settings.Numbers.IndexOf(number) + 1;
        var next = _entropy.VantorPlayerNumber;
        var title = $"The {Places[place - 1]} number";
        row.Bought = _entropy.Claim;
        // If number 3 is next, rows 1 and 2 are bought. Row 3 shows its price as soon as IsOpen
        // holds, and only there is isNext true.
        if (place < next) row.ShowBought(place, $"<color=Gold>{number.Value}</color>  {number.Name}", number.Description);
        else if (!_entropy.IsOpen(number)) row.ShowLocked(place, title, _quests.TellCondition(number) ?? "This Vantor Number is currently unavailable");
        else row.ShowPrice(place, title, "Reveal new Halvik Vantor Number", _entropy.GetCost(number), isNext: place == next);
    }
}
