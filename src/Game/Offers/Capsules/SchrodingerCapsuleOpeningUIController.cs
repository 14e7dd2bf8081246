namespace Quenvell.Game;

/// <summary>The texts around the capsule. A click anywhere knocks at it.</summary>
public sealed class SchrodingerCapsuleOpeningUIController : SceneComponent
{
    [Content] private readonly Button _backgroundButton = null!;
    [Content] private readonly Button _returnButton = null!;
    [Content] private readonly Label _rewardInfoLabel = null!;
    [Content] private readonly Label _tapToOpenLabel = null!;
    [Content] private readonly Widget _uifxSpawnRect = null!;
    [Content] private readonly Widget _countLeft = null!;
    [Content] private readonly Label _countLabel = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    private Tween? _text;
    private Tween? _count;

    public event Action? TappedOnBackground;

    public float RewardInfoLabelFadeInOutTime { get; set; } = 0.2f;

    /// <summary>Seconds in which the box with the number of remaining drops opens or closes.</summary>
    public float OpenCloseDuration { get; set; } = 0.1f;

    /// <summary>Invites the player to click, after the text about the last reward has faded.</summary>
    public void ShowTapToOpenInfo() => ShowText("", () => _tapToOpenLabel.Alpha = 1);

    public void SetAndDisplayInfo(string text)
    {
        _tapToOpenLabel.Alpha = 0;
        ShowText(text);
    }

    public void HideDisplayInfo() => ShowText("");

    /// <summary>Shows how many drops are left, including the one that appears now. With 0 the box closes.</summary>
    public void UpdateCountInfoBox(int count)
    {
        _countLabel.Text = $"{count}";
        var height = _countLeft.Scale.Y;
        var goal = count > 0 ? 1 : 0;
        _count?.Stop();
        _count = _tweens.Value(height, goal, Math.Abs(goal - height) * OpenCloseDuration, Open, Object.Lifetime).Eased(Ease.Linear);
    }

    /// <summary>Lets a resource fly from the capsule to its place in the HUD. Only the most common ones do so.</summary>
    public void Collect(ResourceTypeEnum resource)
    {
        var target = resource switch
        {
            ResourceTypeEnum.Quark => UITypeEnum.QuarkCounter,
            ResourceTypeEnum.Nucleon => UITypeEnum.NucleonCounter,
            ResourceTypeEnum.Hydrogen or ResourceTypeEnum.Helium => UITypeEnum.ResourcesButton,
            _ => UITypeEnum.None,
        };
        if (target == UITypeEnum.None) return;
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = ParticleUtils.ResourceToUIFXType(resource), EmitterRect = _uifxSpawnRect, Target = target });
    }

    protected override void Created()
    {
        _backgroundButton.Clicked += () => TappedOnBackground?.Invoke();
        _returnButton.Clicked += () => _signalBus.Fire(new SchrodingerCapsuleSceneSignal { State = false });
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
