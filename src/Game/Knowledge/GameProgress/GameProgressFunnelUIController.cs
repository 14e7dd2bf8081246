using static Corvamere.Utils.NumberUtils;

namespace Quenvell.Game;

/// <summary>Lets the player fill the current epoch by holding a button, and shows what the epoch still needs.</summary>
public sealed class GameProgressFunnelUIController : SceneComponent
{
    /// <summary>After this many pours with one press, the hint to hold the button is no longer shown.</summary>
    private const int PoursToLearn = 3;

    /// <summary>A shorter press pours only once.</summary>
    private const double SecondsOfClick = 0.5;

    [Content] private readonly Widget _supply = null!;
    [Content] private readonly Button _fillButton = null!;
    [Content] private readonly Label _fillText = null!;
    [Content] private readonly Widget _fillButtonLockIcon = null!;
    [Content] private readonly Widget _note = null!;
    [Content] private readonly Label _noteText = null!;
    [Content] private readonly Widget _outlet = null!;
    [Content] private readonly Widget _core = null!;
    [Content] private readonly Widget _needs = null!;
    [Content] private readonly ItemList _requireElementContainer = null!;
    [Content] private readonly Widget _reward = null!;
    [Content] private readonly Button _returnButton = null!;
    [Content] private readonly GameProgressFunnelProgressTimelineController _timeline = null!;

    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private double _nextFill;
    private bool _isFirst;
    private bool _hasPoured;
    private int _pours;
    private bool _knowsToHold;

    /// <summary>Number of pours per second while the button is held.</summary>
    public float ButtonPressFrequency { get; set; } = 5;

    private double SecondsOfPress => 1 / ButtonPressFrequency;

    protected override void Created()
    {
        _fillButton.Clicked += PourOnce;
        _returnButton.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = false });
        _signalBus.Subscribe<GameProgressNewLayerUnlockSignal>(OnNewLayer, Object.Lifetime);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(ShowRequirements, Object.Lifetime);
    }

    protected override void Started()
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _isFirst = _progress.FirstTimeAccessed;
        _fillButton.Active = _returnButton.Active = _needs.Active = !_isFirst;
        if (_isFirst) _timeline.PlayIntro();
        else _progress.CheckQuestCompletions();
        _timeline.ScrollToLayer(_progress.ShownEpoch, smoothScroll: false);
        ShowRequirements();
    }

    protected override void Updated()
    {
        if (_isFirst) return;
        _supply.Active = !_timeline.IsTimelineAnimating;
        if (_timeline.IsTimelineAnimating)
        {
            _fillButton.Interactable = false;
            return;
        }

        _timeline.SetFillPercent(_progress.GetCurrentLayerProgress());
        _fillButtonLockIcon.Active = _progress.IsLocked;
        var isRewardNext = _progress.IsLocked && _quests.IsRewardWaiting(); // The reward for the last epoch comes first.
        _reward.Active = isRewardNext;
        _needs.Active = !isRewardNext && _requireElementContainer.Count > 0;
        _fillButton.Active = !isRewardNext && _progress is not { IsBeyondStory: true, IsLocked: true };
        _noteText.Text = !_progress.IsLocked ? "Hold to pour in your resources"
            : _progress.IsHistoryComplete ? "All of it is yours"
            : _progress.IsBeyondStory ? "The last two epochs come by themselves while you finish your quests"
            : $"The quest \"{_quests.GetQuestTitle(_progress.AwaitedQuest)}\" opens this epoch";
        (_fillText.Text, _fillButton.Interactable) =
            _progress.IsLocked ? ("Fill", false)
            : _progress.IsComplete ? ("Max", false)
            : _progress.HasResourcesToFillLayer ? ("Fill", true)
            : ("No resources", false);
        _note.Active = (_progress.IsLocked && !isRewardNext) || (_fillButton.Interactable && !_knowsToHold);
        if (!_hasPoured && _fillButton.Interactable) _pointer.GiveHeldPress(_fillButton); // The player may press before the loading screen is gone.
        if (!_fillButton.IsPressed) _pours = 0;
        if (_fillButton is { IsPressed: true, Interactable: true } && _time.Elapsed >= _nextFill) Fill();
    }

    private void OnNewLayer(GameProgressNewLayerUnlockSignal signal)
    {
        _timeline.ScrollToLayer(_progress.ShownEpoch, smoothScroll: true);
        if (_progress.IsBeyondStory) _waits.Start(CelebrateHistory);
    }

    private async Task CelebrateHistory()
    {
        await _waits.Until(() => !_timeline.IsTimelineAnimating, Object.Lifetime);
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = _timeline.Object });
    }

    /// <summary>Handles a click that was too short to count as holding the button.</summary>
    private void PourOnce()
    {
        if (_pours == 0) Fill();
    }

    private void Fill()
    {
        _hasPoured = true;
        _nextFill = _time.Elapsed + (_pours == 0 ? SecondsOfClick : SecondsOfPress);
        _knowsToHold |= ++_pours == PoursToLearn;
        _signalBus.PlaySound(AudioClipTypeEnum.XpParticleStart);
        foreach (var resource in _progress.Fill())
        {
            if (ParticleUtils.ResourceToUIFXType(resource) is not UIFXTypeEnum.None and var burst)
                _signalBus.Fire(new UIFXPlayParticleSignal { EmitterRect = _outlet, Type = burst, TargetRect = _core });
        }

        _waits.Start(async () =>
        {
            await _waits.Seconds(SecondsOfPress, Object.Lifetime);
            _signalBus.PlaySound(AudioClipTypeEnum.XpParticleFinish);
        });
    }

    /// <summary>Shows what the player owns and what is still missing. Both go down while they pour. Shows nothing for an epoch that can't be opened.</summary>
    private void ShowRequirements() => _requireElementContainer.Show<IconTextBox, (ResourceTypeEnum Resource, double Amount)>(
        _progress is { IsBeyondStory: true, IsLocked: true } ? [] : _progress.GetMissingResources(),
        (row, missing) =>
        {
            var owned = _wallet.ReturnResourceValue(missing.Resource);
            var colour = owned < missing.Amount ? "FF9BAB" : "C6BFEC";
            var amounts = $"<small><color={colour}>{ToShortScale(owned)}</color> / </small>{ToShortScale(missing.Amount)}";
            row.Show(missing.Resource, amounts, owned - missing.Amount);
        });
}
