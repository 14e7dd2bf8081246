/*
 * Runs the fill button and the list of requirements on top of GameProgressManager, which does the
 * paying and counting. Updated chooses the text and state of the button and, while it is held,
 * calls Fill at a fixed interval. A new epoch makes the timeline slide, and filling pauses until
 * it stops. On the visit after the intro the controls stay hidden and the timeline plays its intro
 * instead.
 */
using static Corvamere.Utils.NumberUtils;

namespace Quenvell.Game;

/// <summary>Lets the player fill the current epoch by holding a button, and shows what the epoch still needs.</summary>
public sealed class GameProgressFunnelUIController : SceneComponent
{
    [Content] private readonly Button _fillButton = null!;
    [Content] private readonly Label _fillText = null!;
    [Content] private readonly Widget _fillButtonLockIcon = null!;
    [Content] private readonly Widget _outlet = null!;
    [Content] private readonly Widget _core = null!;
    [Content] private readonly ItemList _requireElementContainer = null!;
    [Content] private readonly Button _returnButton = null!;
    [Content] private readonly GameProgressFunnelProgressTimelineController _timeline = null!;

    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private double _nextFill;
    /// <summary>
    /// Copied once in Started, because the manager's flag is cleared before the scene is asked to
    /// close; the controls therefore stay hidden to the end.
    /// </summary>
    private bool _isFirst;

    /// <summary>Number of pours per second while the button is held.</summary>
    public float ButtonPressFrequency { get; set; } = 5;

    /// <summary>
    /// At the default frequency of 5 this gives 0.2 seconds between pours.
    /// </summary>
    private double SecondsOfPress => 1 / ButtonPressFrequency;

    protected override void Created()
    {
        _returnButton.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = false });
        _signalBus.Subscribe<GameProgressNewLayerUnlockSignal>(signal => ShowNext(signal.GameProgressLayerType), Object.Lifetime);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(ShowRequirements, Object.Lifetime);
    }

    protected override void Started()
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _isFirst = _progress.FirstTimeAccessed;
        _fillButton.Active = _returnButton.Active = _requireElementContainer.Object.Active = !_isFirst;
        // Quests claimed since the last check take effect here, so that the button can show the
        // current epoch as open.
        if (_isFirst) _timeline.PlayIntro();
        else _progress.CheckQuestCompletions();
        _timeline.ScrollToLayer(_progress.CurrentGameProgressLayer, smoothScroll: false);
        ShowRequirements();
    }

    protected override void Updated()
    {
        if (_isFirst) return;
        if (_timeline.IsTimelineAnimating)
        {
            // A button that is still held when the timeline starts to slide can't pour into the
            // next epoch until it stops.
            _fillButton.Interactable = false;
            return;
        }

        _timeline.SetFillPercent(_progress.GetCurrentLayerProgress());
        // HasResourcesToFillLayer ignores the lock, so the lock has to be tested first.
        _fillButtonLockIcon.Active = _progress.IsLocked;
        (_fillText.Text, _fillButton.Interactable) =
            _progress.IsLocked ? (_progress.TellLock(), false)
            : _progress.IsComplete ? ("Max", false)
            : _progress.HasResourcesToFillLayer ? ("Fill", true)
            : ("No resources", false);
        // Resetting to 0 lets a new press pour at once instead of waiting out the interval of the
        // last one.
        if (_fillButton is not { IsPressed: true, Interactable: true }) _nextFill = 0;
        else if (_time.Elapsed >= _nextFill) Fill();
    }

    private void Fill()
    {
        _nextFill = _time.Elapsed + SecondsOfPress;
        _signalBus.PlaySound(AudioClipTypeEnum.XpParticleStart);
        // The manager returns nothing if it took nothing, and then no particles fly; resources
        // without an effect are skipped.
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

    /// <summary>The bar of the full epoch stays full until the timeline slides on.</summary>
    private void ShowNext(GameProgressLayerTypeEnum layer)
    {
        _timeline.SetFillPercent(1);
        _timeline.ScrollToLayer(layer, smoothScroll: true);
    }

    /// <summary>Shows what the player owns and what is still missing. Both go down while they pour.</summary>
    private void ShowRequirements() => _requireElementContainer.Show<IconTextBox, (ResourceTypeEnum Resource, double Amount)>(
        _progress.GetMissingResources(),
        (row, missing) =>
        {
            // With 30 owned and 50 missing the row gets −20; a negative difference means that the
            // player has too little.
            var owned = _wallet.ReturnResourceValue(missing.Resource);
            row.Show(missing.Resource, $"{ToShortScale(owned)}<small> / {ToShortScale(missing.Amount)}</small>", owned - missing.Amount);
        });
}
