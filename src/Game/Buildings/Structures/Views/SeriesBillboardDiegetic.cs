namespace Quenvell.UI;

/// <summary>
/// Offers the next one of a series while it is open to the player, else the reward that may open it, and else what he has of the series. A reward that the
/// quest button pays at a press is not offered twice: until he has taken it, only the name stands here.
/// </summary>
public abstract class SeriesBillboardDiegetic : QuestBillboardDiegetic
{
    private QuestMediator _quests = null!;
    private QuestRewards _rewards = null!;
    private WindowTypeEnum _window;

    protected abstract Button Opener { get; }

    /// <summary>What he can do with the next one. Null until it is open.</summary>
    protected abstract string? Offer { get; }

    /// <summary>What he can always do.</summary>
    protected abstract string Look { get; }

    public void Init(QuestMediator quests, QuestRewards rewards) => (_quests, _rewards) = (quests, rewards);

    protected override void Created()
    {
        base.Created();
        _window = Opener.Get<OpenWindowButton>()!.WindowType;
    }

    /// <summary>Whatever opens the next one or takes it changes a balance too.</summary>
    protected override void Enabled()
    {
        SignalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        SignalBus.Subscribe<MissionCompleteSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh()
    {
        var isRewardFirst = Offer is null && _quests.IsRewardWaiting();
        Opener.Parent!.Active = !isRewardFirst || _rewards.CanBeDoubled;
        Opener.Find<Label>("Text").Text = isRewardFirst ? _rewards.Invitation : Offer ?? Look;
        Opener.Get<OpenWindowButton>()!.WindowType = isRewardFirst ? WindowTypeEnum.QuestWindow : _window;
    }
}
