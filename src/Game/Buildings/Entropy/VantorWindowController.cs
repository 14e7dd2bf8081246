namespace Quenvell.UI;

/// <summary>The window of the six numbers. Shows those that are found, and the next one for sale or what it waits for.</summary>
public sealed class VantorWindowController : SceneComponent, IOpenedBy<OpenVantorWindowAfterClaimedSignal>
{
    private static readonly string[] Places = ["first", "second", "third", "fourth", "fifth", "sixth"];

    [Content] private readonly ItemList _numbers = null!;

    [Service] private readonly EntropyManager _entropy = null!;
    [Service] private readonly EntropySO _settings = null!;
    [Service] private readonly ErrandTexts _texts = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private int _justFound;

    public void Open(OpenVantorWindowAfterClaimedSignal signal) => _justFound = signal.VantorNumberEnum - 1;

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
        if (_justFound > 0) _numbers.Rows.ElementAt(_justFound - 1).Get<StepRow>()!.Celebrate();
        _justFound = 0;
    }

    private void Refresh() => _numbers.Show<StepRow, VantorNumberSO>(_settings.Numbers, Show);

    private void Show(StepRow row, VantorNumberSO number)
    {
        var place = _settings.Numbers.IndexOf(number) + 1;
        var next = _entropy.VantorPlayerNumber;
        row.Bought = _entropy.Claim;
        if (place < next)
        {
            row.Show(place, $"<color=Gold>{number.Value}</color>  {number.Name}", number.Description, GoalStateEnum.Done);
        }
        else if (!number.IsPlanned)
        {
            row.Show(place, Title(place), "This Vantor Number is currently unavailable", GoalStateEnum.Locked);
        }
        else if (place > next)
        {
            row.Show(place, Title(place), "", GoalStateEnum.Locked);
        }
        else if (!_entropy.IsOpen(number))
        {
            row.Show(place, number.Question, _texts.TellCondition(number), GoalStateEnum.Locked);
        }
        else
        {
            row.Show(
                place, number.Question, "Reveal new Halvik Vantor Number",
                _entropy.CanClaim() ? GoalStateEnum.Ready : GoalStateEnum.Open, _entropy.GetCost(number));
        }
    }

    private static string Title(int place) => $"The {Places[place - 1]} number";
}
