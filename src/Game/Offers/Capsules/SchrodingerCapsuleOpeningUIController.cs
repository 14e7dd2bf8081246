namespace Quenvell.Game;

/// <summary>The texts around the capsule. A click anywhere knocks at it.</summary>
public sealed class SchrodingerCapsuleOpeningUIController : SceneComponent
{
    [Content] private readonly Button _backgroundButton = null!;
    [Content] private readonly Button _returnButton = null!;
    [Content] private readonly Button _openAllButton = null!;
    [Content] private readonly Label _rewardInfoLabel = null!;
    [Content] private readonly Label _tapToOpenLabel = null!;
    [Content] private readonly Widget _uifxSpawnRect = null!;
    [Content] private readonly Widget _countLeft = null!;
    [Content] private readonly Label _countLabel = null!;
    [Content] private readonly Label _countNote = null!;
    [Content] private readonly CapsuleSum _sum = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    private Tween? _text;
    private Tween? _count;

    public event Action? TappedOnBackground;

    /// <summary>The player has closed the list of all rewards.</summary>
    public event Action? SumTaken;

    /// <summary>Whether the player wants to open all capsules at once.</summary>
    public bool OpensAll { get; private set; }

    public float RewardInfoLabelFadeInOutTime { get; set; } = 0.2f;

    /// <summary>Seconds in which the box with the number of remaining drops opens or closes.</summary>
    public float OpenCloseDuration { get; set; } = 0.1f;

    /// <summary>Invites the player to click, after the text about the last reward has faded.</summary>
    /// <param name="capsules">Number of capsules, including the current one.</param>
    /// <param name="isGolden">Whether the current capsule is a golden one.</param>
    /// <param name="areKnown">Whether the player has opened a capsule before, and can therefore open all at once.</param>
    public void ShowTapToOpenInfo(double capsules, bool isGolden, bool areKnown)
    {
        _openAllButton.Active = areKnown && capsules > 1;
        _tapToOpenLabel.Text = isGolden ? "A golden capsule!\n<small>Click to open</small>"
            : capsules > 1 ? $"Click to open\n<small>{capsules} capsules left</small>"
            : "Click to open";
        ShowText("", () => _tapToOpenLabel.Alpha = 1);
    }

    public void SetAndDisplayInfo(string text)
    {
        _openAllButton.Active = false;
        _tapToOpenLabel.Alpha = 0;
        ShowText(text);
    }

    public void HideDisplayInfo() => ShowText("");

    /// <summary>Shows how many drops are left, including the one that appears now. With 0 the box closes.</summary>
    public void UpdateCountInfoBox(int count)
    {
        _countLabel.Text = $"{count}";
        _countNote.Text = count == 1 ? "the last in this capsule" : "click for the next";
        var height = _countLeft.Scale.Y;
        var goal = count > 0 ? 1 : 0;
        _count?.Stop();
        _count = _tweens.Value(height, goal, Math.Abs(goal - height) * OpenCloseDuration, Open, Object.Lifetime).Eased(Ease.Linear);
    }

    /// <summary>Lets a resource fly from the capsule to its balance in the HUD.</summary>
    public void Collect(ResourceTypeEnum resource) =>
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [resource], EmitterRect = _uifxSpawnRect });

    public void Cheer()
    {
        _signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = _uifxSpawnRect });
    }

    /// <summary>Clicks on the background are ignored from here on, so that the list can't be closed by accident.</summary>
    /// <returns>Whether there is room above the list for the best find.</returns>
    public bool ShowSum(CapsuleHaul haul)
    {
        _backgroundButton.Active = _returnButton.Active = false;
        return _sum.Show(haul);
    }

    protected override void Created()
    {
        _backgroundButton.Clicked += () => TappedOnBackground?.Invoke();
        _returnButton.Clicked += () => _signalBus.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        _openAllButton.Clicked += () =>
        {
            _openAllButton.Active = false;
            _tapToOpenLabel.Alpha = 0;
            OpensAll = true;
        };
        _sum.Taken += () => SumTaken?.Invoke();
        _tapToOpenLabel.Alpha = _rewardInfoLabel.Alpha = 0;
        Open(0);
    }

    private void Open(float height) => (_countLeft.Scale, _countLeft.Active) = (new Vector3(1, height, 1), height > 0);

    /// <summary>The old text fades out before the new one fades in.</summary>
    private void ShowText(string text, Action? then = null)
    {
        _text?.Stop();
        var change = _tweens.Sequence(Object.Lifetime)
            .Append(Fade(_rewardInfoLabel.Alpha, 0))
            .Call(() => _rewardInfoLabel.Text = text);
        if (text.Length > 0) change.Append(Fade(0, 1));
        if (then is not null) change.Call(then);
        _text = change;
    }

    private Tween Fade(float from, float to) =>
        _tweens.Value(from, to, Math.Abs(to - from) * RewardInfoLabelFadeInOutTime, alpha => _rewardInfoLabel.Alpha = alpha, Object.Lifetime)
            .Eased(Ease.Linear);
}
