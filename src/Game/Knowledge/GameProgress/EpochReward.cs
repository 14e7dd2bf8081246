using static Corvamere.Utils.NumberUtils;

namespace Quenvell.Game;

/// <summary>Offers the reward for a completed epoch, in the place of the fill button. If the epoch opens a layer, the player is taken there.</summary>
public sealed class EpochReward : SceneComponent
{
    /// <summary>
    /// Seconds until the button can be pressed, since the player may still be pressing the fill button. Players who come for the reward needn't wait.
    /// </summary>
    private const double SecondsToNotice = 1;

    [Content] private readonly Button _rewardButton = null!;
    [Content] private readonly Label _rewardText = null!;
    [Content] private readonly Label _reason = null!;
    [Content] private readonly Label _experience = null!;
    [Content] private readonly Amounts _gains = null!;
    [Content] private readonly AdButton _doubleButton = null!;

    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly EpochAscent _ascent = null!;
    [Service] private readonly QuestRewards _rewards = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private double _createdAt;
    private double _shownAt;

    protected override void Created()
    {
        _createdAt = _time.Elapsed;
        _rewardButton.Clicked += () => Take();
        _doubleButton.Requester = AdRequesterEnum.MissionReward;
        _doubleButton.Rewarded += () => Take(times: 2);
    }

    protected override void Enabled()
    {
        _shownAt = _time.Elapsed - _createdAt < SecondsToNotice ? double.NegativeInfinity : _time.Elapsed;
        var (amounts, experience) = _rewards.Count();
        _reason.Text = $"Done: {_rewards.TellReason()}";
        _experience.Text = ToShortScale(experience);
        _gains.Show(amounts);
        Updated();
    }

    protected override void Updated()
    {
        _rewardText.Text = InvitationTo(_ascent.Scale);
        _rewardButton.CatchesPointer = _time.Elapsed - _shownAt >= SecondsToNotice;
        _doubleButton.Object.Active = true;
    }

    private static string InvitationTo(LayerTypeEnum scale) => scale switch
    {
        LayerTypeEnum.Atom => "Up to the atoms",
        LayerTypeEnum.Space => "Up to the stars",
        _ => "Take your reward",
    };

    /// <summary>The reward may open the next epoch, which the player can then fill at once.</summary>
    private void Take(int times = 1)
    {
        if (_ascent.Scale is not LayerTypeEnum.None and var scale)
        {
            _signalBus.Fire(new GameProgressSceneSignal { State = false, TimesRewarded = times, RisesTo = scale });
            return;
        }

        _rewards.TryTake(_rewardButton, times);
        _progress.CheckQuestCompletions();
        Object.Active = false; // Appears anew if another reward waits.
    }
}
