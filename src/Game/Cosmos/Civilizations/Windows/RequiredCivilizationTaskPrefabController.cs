namespace Quenvell.UI;

/// <summary>A wish of a town. When it is granted, the row counts down until the wish comes again.</summary>
public sealed class RequiredCivilizationTaskPrefabController : WidgetComponent
{
    private const float LeastHeight = 104;

    /// <summary>Height of a row without the lines below its title.</summary>
    private const float HeightOfTitle = 41;

    /// <summary>Width at the right of a wish, beside its text: for the button, or for the time until the wish comes again.</summary>
    private const float RoomForButton = 150, RoomForTime = 172;

    [Content] private readonly ResourceIcon _target = null!;
    [Content] private readonly Label _progressText = null!;
    [Content] private readonly Label _description = null!;
    [Content] private readonly Label _cost = null!;
    [Content] private readonly Widget _content = null!;
    [Content] private readonly Widget _trade = null!;
    [Content] private readonly Widget _waiting = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Button _claimButton = null!;

    [Service] private readonly TownWishes _wishes = null!;
    [Service] private readonly GoodTrades _trades = null!;
    [Service] private readonly GoodDeliveries _deliveries = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly ShortageAdvice _advice = null!;
    [Service] private readonly WishSources _sources = null!;
    [Service] private readonly NextUpgrade _nextUpgrade = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private double _missing;

    /// <param name="index">Index of the wish among all wishes of the town.</param>
    /// <param name="sought">The resource for which the player has come.</param>
    public void Show(CivilizationData civilization, CivilizationBasicTaskSO task, int index, ResourceTypeEnum sought)
    {
        var row = Object.Get<TaskRow>()!;
        var owned = _wallet.ReturnResourceValue(task.DeliveryResourceType);
        var isDelivered = TownWishes.IsGranted(civilization, index);
        _target.Resource = task.DeliveryResourceType;
        _missing = isDelivered ? 0 : task.Value - owned;
        var source = _missing > 0 ? _sources.Find(civilization, _target.Resource, _missing) : null;
        var facts = isDelivered || _missing > 0 ? new("", "", IsEasy: false) : _deliveries.Describe(civilization, task);
        var note = isDelivered ? $"Completed. {task.Thanks}{TellSequel(civilization, index)}"
            : _missing > 0 ? $"{task.Description}\n<color=Gold>{source?.Text ?? _advice.TellInShort(_target.Resource, _missing)}</color>"
            : $"{task.Description}{(facts.Rival.Length > 0 ? InGold(facts.Rival) : TellGain(task))}";
        row.Show(task.Title, note, "crate", isDelivered ? task.Value : owned, task.Value);
        _cost.Text = facts.InShort;
        row.ShowTrade(task.DeliveryResourceType, task.Value, task.RewardType, task.RewardValue);
        row.SetState(Goal.StateOf(isDelivered, isReady: owned >= task.Value), hasVideo: false);
        row.SetTempting(facts.IsEasy);
        row.IsMarked = !isDelivered && _trades.Helps(task, sought);
        row.Claimed = () => _wishes.Grant(civilization.UID, index);
        row.Chosen = source is { Go: not null } ? () => Follow(source, task) : null;
        row.IsFollowed = false;
        _waiting.Active = isDelivered;
        _trade.Active = !isDelivered;
        _content.Margin = _content.Margin with { Right = isDelivered ? RoomForTime : RoomForButton };
        _progressText.Active = !isDelivered;
        _timeText.Show(CivilizationManager.TaskTimer(civilization.UID, index), CompletedActionTypeEnum.CivilizationBasicTask);
    }

    /// <summary>Makes room for all lines of the text. While the pointer rests on the button, the row stays as it is.</summary>
    protected override void Updated()
    {
        if (!_claimButton.IsHovered) Widget.Height = Math.Max(LeastHeight, HeightOfTitle + _description.TextSize.Y);
    }

    private static string InGold(string fact) => $"\n<small><color=Gold>{fact}</color></small>";

    /// <summary>Names an upgrade for which the quarks of a great wish are enough. Otherwise empty.</summary>
    private string TellGain(CivilizationBasicTaskSO wish) =>
        wish is { IsGreat: true, RewardType: ResourceTypeEnum.Quark } && _nextUpgrade.TellWithin(wish.RewardValue) is { Length: > 0 } upgrade
            ? InGold($"Its quarks pay for {upgrade}")
            : "";

    /// <summary>Names the next story of a granted wish, so that the player looks forward to it. Empty if they know it already.</summary>
    private string TellSequel(CivilizationData civilization, int index) =>
        _wishes.GetNext(civilization, index) is { IsRetold: false } next ? $"\n<small><color=Muted>Then: {next.Title}</color></small>" : "";

    private void Follow(SettlingStep source, CivilizationBasicTaskSO wish)
    {
        _deliveries.Sought = wish;
        if (!source.IsWindow) _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationDetailsWindow));
        source.Go!();
    }

    protected override void Created()
    {
        Object.Get<TaskRow>()!.TellsShortage = true;
        _claimButton.Refused += () => _signalBus.Fire(new ShortageSignal(_target.Resource, _missing, _claimButton));
    }
}
