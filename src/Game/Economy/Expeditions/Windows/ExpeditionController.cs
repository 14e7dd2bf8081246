/*
 * Leads a card through three states that follow from _started: without an expedition the player
 * picks a duration, under way the card shows the progress, and once back it offers the claim. The
 * window calls SetExpeditionData on each refresh, which looks up the started expedition and
 * redraws rewards and state. The buttons only fire signals. The ExpeditionManager acts on them and
 * raises its count of changes, whereupon the window refreshes the cards. In between, Updated keeps
 * the time, the gauge and the video button current.
 */
namespace Quenvell.UI;

/// <summary>
/// The card of an expedition. The player chooses its duration and sees the reward for that, then its progress, and claims the reward at the end.
/// </summary>
public sealed class ExpeditionController : SceneComponent
{
    [Content] private readonly StepSlider _amountSlider = null!;
    [Content] private readonly SceneObject _expeditionProgress = null!;
    [Content] private readonly Label _expeditionProgressTime = null!;
    [Content] private readonly Gauge _timerFill = null!;
    [Content] private readonly AdButton _adsButton = null!;
    [Content] private readonly Label _experience = null!;
    [Content] private readonly Widget _experienceGain = null!;

    [Service] private readonly ExpeditionManager _expeditions = null!;
    [Service] private readonly AdManager _ads = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Styles _styles = null!;

    private ChoiceCard _card = null!;
    private ExpeditionGroupTypeEnum _group;
    private ExpeditionSO _expedition = null!;
    /// <summary>
    /// This is the manager's own object and not a copy, so its ready flag turns true here as soon
    /// as the timer ends. It is null while this expedition is not started.
    /// </summary>
    private ExpeditionData? _started;

    /// <summary>
    /// The keys are sorted, so a step counts durations from the shortest: with 1, 4 and 8 hours,
    /// step 2 means 8. The steps of the slider must therefore match the keys of the current
    /// expedition.
    /// </summary>
    private float ChosenTime => _expedition.ExpeditionTimes.Keys.ElementAt(_amountSlider.Step);

    public void SetExpeditionData(ExpeditionGroupTypeEnum group, ExpeditionSO expedition)
    {
        // The slider is rebuilt only for another expedition. Otherwise each refresh would throw
        // the player's choice back to the first step.
        if (_expedition != expedition)
        {
            (_group, _expedition) = (group, expedition);
            _amountSlider.Show(
                [.. expedition.ExpeditionTimes.Keys.Select(static hours => TimeUtils.ToShortFormattedTime((int)(hours * TimeUtils.SecondsInHour)).TrimEnd())]);
            _amountSlider.Step = 0;
            Object.Get<ExpeditionPortrait>()!.Expedition = expedition.ExpeditionType;
        }

        _started = _expeditions.GetExpeditionData(group, expedition.ExpeditionType);
        // A started duration that the settings no longer offer has neither a step nor a reward, so
        // the expedition is cancelled. Cancel clears _started, and the card goes on as one that
        // can be sent out.
        if (_started is not null && !expedition.ExpeditionTimes.ContainsKey(_started.ExpeditionTime)) Cancel(_started);
        // The number of shorter durations is the step of the started one: among 1, 4 and 8 hours,
        // 4 has one before it and gets step 1. The rewards shown next depend on this step.
        if (_started is not null) _amountSlider.Step = expedition.ExpeditionTimes.Keys.Count(hours => hours < _started.ExpeditionTime);
        ShowRewards();
        ShowState();
    }

    protected override void Created()
    {
        _card = Object.Get<ChoiceCard>()!;
        _card.Chosen = MainButtonFunction;
        _amountSlider.Changed += _ => ShowRewards();
        _adsButton.Requester = AdRequesterEnum.ExpeditionReward;
        _adsButton.RewardSound = AudioClipTypeEnum.None;
        // The handler reads the fields when the video ends, so a single subscription serves
        // whichever expedition the card then shows. The manager multiplies the reward by
        // MultiplyValue.
        _adsButton.Rewarded += () => _signalBus.Fire(new ClaimExpeditionRewardsAdsSignal
        {
            ExpeditionGroup = _group, ExpeditionType = _expedition.ExpeditionType, ExpeditionID = _started?.ExpeditionID ?? "", MultiplyValue = 2,
        });
    }

    protected override void Updated()
    {
        // Checked on each update because a video can become available or run out without any
        // change to the expeditions.
        _adsButton.Object.Active = _started is { IsExpeditionReadyToClaim: true } && _ads.IsRewardedAdAvailable;
        if (_started is null) return;
        var (ratio, secondsLeft) = _expeditions.GetProgress(_started);
        _timerFill.Value = ratio;
        _expeditionProgressTime.Text = _started.IsExpeditionReadyToClaim
            ? "COMPLETE!"
            : $"TIME LEFT: {TimeUtils.ToShortFormattedTime((int)secondsLeft)}";
    }

    private (Dictionary<ResourceTypeEnum, double> Resources, int Experience) GetRewards() =>
        _expeditions.GetRewards(_expedition.ExpeditionTimes[ChosenTime]);

    /// <summary>
    /// Reads the duration from the slider, so it runs after each change of the step and after
    /// SetExpeditionData has placed the slider.
    /// </summary>
    private void ShowRewards()
    {
        var (resources, experience) = GetRewards();
        _card.Show(_expedition.Name, _expedition.Description, resources, new Dictionary<ResourceTypeEnum, int>());
        _experienceGain.Active = experience > 0;
        // Without any resources, the experience is shown in their place.
        (_experienceGain.Anchor, _experienceGain.Offset) = resources.Count > 0 ? (Anchor.TopRight, new Vector2(-16, 16)) : (Anchor.Top, new Vector2(0, 281));
        _experience.Text = "+" + NumberUtils.ToShortScale(experience);
    }

    private void ShowState()
    {
        var isReady = _started is { IsExpeditionReadyToClaim: true };
        _amountSlider.Object.Active = _started is null;
        _expeditionProgress.Active = _started is not null;
        _timerFill.Active = !isReady;
        var (action, colour) = _started is null ? ("BEGIN", "green") : isReady ? ("CLAIM", "gold") : ("CANCEL", "quiet");
        var button = _card.Object.Find<Button>("Button");
        _card.ActionText = action;
        button.Purpose = action;
        _styles.Apply(button, "button." + colour);
        _styles.Apply(button.Find("Text")!, $"button.{colour}.text");
        // Only a card without an expedition of its own is locked while another one is out. The
        // card of the started expedition stays usable, so that it can be cancelled or claimed.
        _card.SetState(_started is null && _expeditions.IsAnyExpeditionOngoing ? GoalStateEnum.Locked : GoalStateEnum.Ready);
        // Fills in the time, the gauge and the video button at once, so they don't show old values
        // until the next update.
        Updated();
    }

    /// <summary>
    /// One button serves all three states, and what it does must agree with the text that ShowState
    /// gives it.
    /// </summary>
    private void MainButtonFunction()
    {
        var type = _expedition.ExpeditionType;
        if (_started is null) _signalBus.Fire(new BeginExpeditionSignal { ExpeditionGroup = _group, ExpeditionType = type, ExpeditionTime = ChosenTime });
        else if (!_started.IsExpeditionReadyToClaim) Cancel(_started);
        else Claim(_started.ExpeditionID);
    }

    private void Cancel(ExpeditionData started)
    {
        // The field is cleared before the signal goes out, so the ID and the group come from the
        // parameter.
        _started = null;
        _signalBus.Fire(new CancelExpeditionSignal
        {
            ExpeditionGroup = started.ExpeditionGroup, ExpeditionType = started.ExpeditionType, ExpeditionID = started.ExpeditionID,
        });
    }

    private void Claim(string expeditionID)
    {
        // These kinds of resources are read before the claim removes the expedition. They only
        // feed the visual effect, as the manager works out the payment itself.
        var resources = GetRewards().Resources.Keys;
        _signalBus.Fire(new ClaimExpeditionRewardsSignal
        {
            ExpeditionGroup = _group,
            ExpeditionType = _expedition.ExpeditionType,
            ExpeditionID = expeditionID,
        });
        _signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. resources], EmitterRect = _card.Object.Find<Button>("Button") });
    }
}
