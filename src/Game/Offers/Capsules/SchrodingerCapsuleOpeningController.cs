using static Quenvell.Data.SchrodingerCapsuleOpeningAnimationStateTypeEnum;

namespace Quenvell.Game;

/// <summary>
/// Leads through the opening of capsules: some knocks, what was inside one after the other, then the next capsule or the way back.
/// A capsule is taken and pays all it holds in the moment in which the last knock lands, so the player may leave whenever he likes.
/// Who has opened one before can have all of them open by themselves.
/// </summary>
public sealed class SchrodingerCapsuleOpeningController : SceneComponent
{
    private const float SecondsOfKnock = 0.2f;

    /// <summary>A second click that comes at once would take away what nobody has seen yet.</summary>
    private const float SecondsToSee = 0.5f;

    /// <summary>Longer, where no click says that he has seen it.</summary>
    private const float SecondsToRead = 0.4f;

    private const double SecondsToLand = 0.6;

    [Content] private readonly SchrodingerCapsuleController _capsule = null!;
    [Content] private readonly SchrodingerCameraController _camera = null!;
    [Content] private readonly SchrodingerCapsuleOpeningUIController _interface = null!;

    private readonly Queue<BaseDropRewardData> _dropQueue = new();
    private SchrodingerCapsuleManager _capsules = null!;
    private SchrodingerCapsuleDrops _drops = null!;
    private GameManager _game = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private GameTime _time = null!;
    private BaseDropRewardData? _currentItem;
    private int _tapCount;
    private double _landsAt;

    public int TapsToOpen { get; set; } = 3;

    public SchrodingerCapsuleOpeningAnimationStateTypeEnum State { get; private set; }

    public void Init(
        SchrodingerCapsuleManager capsules, SchrodingerCapsuleDrops drops, GameManager game, SignalBus signalBus, Waits waits, GameTime time) =>
        (_capsules, _drops, _game, _signalBus, _waits, _time) = (capsules, drops, game, signalBus, waits, time);

    protected override void Created()
    {
        _interface.TappedOnBackground += OnBackgroundTap;
    }

    protected override void Started() => PlayNextSequence();

    /// <summary>After the last reward the player leaves when he likes.</summary>
    protected override void Updated()
    {
        if (_interface.OpensAll && _time.Elapsed >= _landsAt && State != WaitForCapsuleAnimationBeforeExit) OnBackgroundTap();
    }

    private void PlayNextSequence()
    {
        _dropQueue.Clear();
        foreach (var drop in _drops.Draw(_capsules.CurrentCapsuleType)) _dropQueue.Enqueue(drop);
        (_tapCount, State) = (0, TapToOpen);
        _landsAt = _time.Elapsed + SecondsToLand;
        _interface.ShowTapToOpenInfo(_capsules.Count, _game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasSchrodingerOpen));
        _capsule.Create();
        if (_dropQueue.Count == 0) Leave();
    }

    private void OnBackgroundTap()
    {
        if (_currentItem is ResourceDropRewardData seen) _interface.Collect(seen.ResourceType);
        _currentItem = null;
        if (NextStep() is { } step) _waits.Start(step);
    }

    private Func<Task>? NextStep() => State switch
    {
        TapToOpen => Knock,
        TapToRevealNext => RevealNextDrop,
        PauseAfterLastReveal => GoOnToNextCapsule,
        WaitForCapsuleAnimationBeforeExit => EndAndLeave,
        _ => null,
    };

    private async Task Knock()
    {
        State = TapAnimation;
        Play(AudioClipTypeEnum.SchrodingerCapsuleTap);
        _capsule.Knock();
        _camera.PlayTapToOpen();
        await _waits.Seconds(SecondsOfKnock, Object.Lifetime);
        if (++_tapCount < TapsToOpen && !_interface.OpensAll) State = TapToOpen;
        else if (_capsules.TryOpen(_capsules.CurrentCapsuleType, [.. _dropQueue])) await Open();
        else Leave();
    }

    private async Task Open()
    {
        State = CapsuleOpeningAnimation;
        Play(AudioClipTypeEnum.SchrodingerCapsuleOpen);
        _camera.Reset();
        _interface.SetAndDisplayInfo("");
        _interface.UpdateCountInfoBox(_dropQueue.Count);
        var first = _dropQueue.Dequeue();
        await _capsule.Open(first);
        _interface.SetAndDisplayInfo(first.DisplayText);
        await OnDropReveal(first, SecondsToSee);
    }

    private async Task RevealNextDrop()
    {
        State = RevealAnimation;
        Play(AudioClipTypeEnum.SchrodingerCapsuleDropReveal);
        _interface.UpdateCountInfoBox(_dropQueue.Count);
        var next = _dropQueue.Dequeue();
        _interface.SetAndDisplayInfo(next.DisplayText);
        await _capsule.PlayNext(next);
        await OnDropReveal(next, SecondsToSee - CapsuleMotion.HalfSwap);
    }

    private async Task OnDropReveal(BaseDropRewardData drop, float secondsToSee)
    {
        await _waits.Seconds(secondsToSee + (_interface.OpensAll ? SecondsToRead : 0), Object.Lifetime);
        _currentItem = drop;
        State = _dropQueue.Count > 0 ? TapToRevealNext
            : _capsules.GetFirstAvailableCapsule() != ResourceTypeEnum.None ? PauseAfterLastReveal
            : WaitForCapsuleAnimationBeforeExit;
    }

    private async Task GoOnToNextCapsule()
    {
        State = DestroyCapsule;
        await SendAway();
        PlayNextSequence();
    }

    private async Task EndAndLeave()
    {
        State = WaitForExitScene;
        await SendAway();
        Leave();
    }

    private async Task SendAway()
    {
        _interface.UpdateCountInfoBox(0);
        _interface.HideDisplayInfo();
        await _capsule.Exit();
    }

    private void Leave() => _signalBus.Fire(new SchrodingerCapsuleSceneSignal { State = false });

    private void Play(AudioClipTypeEnum clip) => _signalBus.Fire(new AudioPlayerSignal { AudioClipType = clip });
}
