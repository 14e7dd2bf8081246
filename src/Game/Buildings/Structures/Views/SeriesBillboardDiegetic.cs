namespace Quenvell.UI;

/// <summary>
/// Offers the next one of a series while it is open to the player, else the reward that may open it, and else what he has of the series. A reward that the
/// quest button pays at a press is not offered twice: until he has taken it, there is nothing to say here.
/// </summary>
public abstract class SeriesBillboardDiegetic : QuestBillboardDiegetic
{
    private QuestMediator _quests = null!;
    private QuestRewards _rewards = null!;
    private WindowTypeEnum _window;

    /// <summary>He is there, and sees it as soon as it has something to say.</summary>
    private bool _isAwaited;

    protected abstract Button Opener { get; }

    /// <summary>What he can do with the next one. Null until it is open.</summary>
    protected abstract string? Offer { get; }

    /// <summary>What he can always do.</summary>
    protected abstract string Look { get; }

    private bool IsRewardFirst => Offer is null && _quests.IsRewardWaiting();

    private bool IsSilent => IsRewardFirst && !_rewards.HasChoice;

    public void Init(QuestMediator quests, QuestRewards rewards) => (_quests, _rewards) = (quests, rewards);

    protected override void Created()
    {
        base.Created();
        _window = Opener.Get<OpenWindowButton>()!.WindowType;
    }

    /// <summary>Whatever opens the next one or takes it changes a balance too.</summary>
    protected override void Listen()
    {
        base.Listen();
        SignalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, Object.Lifetime);
        SignalBus.Subscribe<MissionCompleteSignal>(Refresh, Object.Lifetime);
    }

    protected override void OnEnter(string uid)
    {
        _isAwaited = IsSilent;
        if (!_isAwaited) base.OnEnter(uid);
    }

    protected override void OnExit(string uid)
    {
        _isAwaited = false;
        base.OnExit(uid);
    }

    protected override void Enabled()
    {
        var isRewardFirst = IsRewardFirst;
        Opener.Find<Label>("Text").Text = isRewardFirst ? _rewards.Invitation : Offer ?? Look;
        Opener.Get<OpenWindowButton>()!.WindowType = isRewardFirst ? WindowTypeEnum.QuestWindow : _window;
    }

    private void Refresh()
    {
        if (!Object.Active && !_isAwaited) return;
        _isAwaited = IsSilent;
        if (_isAwaited) Hide();
        else if (Object.Active) Enabled();
        else Show($"{Structure}");
    }
}
