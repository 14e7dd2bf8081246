using static Quenvell.Data.SchrodingerCapsuleOpeningAnimationStateTypeEnum;

namespace Quenvell.Game;

/// <summary>
/// Controls the opening of capsules: some knocks, then each reward, then the next capsule or the way back. The last knock already pays all rewards, so the
/// player can leave at any time. Players who have opened one before can open all capsules at once.
/// </summary>
public sealed class SchrodingerCapsuleOpeningController : SceneComponent
{
    private const float SecondsOfKnock = 0.2f;

    /// <summary>Seconds for which a reward can't be skipped, so that a double click doesn't hide it.</summary>
    private const float SecondsToSee = 0.5f;

    private const double SecondsToLand = 0.6;

    /// <summary>When all capsules are opened at once, each of the best finds is shown for this long, unless the player clicks.</summary>
    private const double SecondsToAdmire = 1.8;

    [Content] private readonly SchrodingerCapsuleController _capsule = null!;
    [Content] private readonly SchrodingerCameraController _camera = null!;
    [Content] private readonly SchrodingerCapsuleOpeningUIController _interface = null!;

    [Service] private readonly SchrodingerCapsuleManager _capsules = null!;
    [Service] private readonly SchrodingerCapsuleDrops _drops = null!;
    [Service] private readonly HudBalances _balances = null!;
    [Service] private readonly GameManager _game = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly Queue<BaseDropRewardData> _dropQueue = new();
    private int _tapCount;
    private double _goesOnAt;
    private CapsuleHaul? _haul;

    public int TapsToOpen { get; set; } = 3;

    public SchrodingerCapsuleOpeningAnimationStateTypeEnum State { get; private set; }

    protected override void Created()
    {
        _interface.TappedOnBackground += OnBackgroundTap;
        _interface.SumTaken += Leave;
    }

    protected override void Started() => PlayNextSequence();

    /// <summary>When the player opens all capsules, everything goes on by itself.</summary>
    protected override void Updated()
    {
        if (_interface.OpensAll && _time.Elapsed >= _goesOnAt) OnBackgroundTap();
    }

    protected override void Destroyed() => _balances.Release();

    private void PlayNextSequence()
    {
        ShowNext(_drops.Draw(_capsules.CurrentCapsuleType));
        _tapCount = 0;
        State = TapToOpen;
        _goesOnAt = _time.Elapsed + SecondsToLand;
        var isGolden = _dropQueue.Any(static drop => drop.IsTreasure);
        _interface.ShowTapToOpenInfo(_capsules.Count, isGolden, _game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasSchrodingerOpen));
        _capsule.Create();
        if (isGolden) TurnGolden();
        if (_dropQueue.Count == 0) Leave();
    }

    private void TurnGolden()
    {
        _capsule.TurnGolden();
        Play(AudioClipTypeEnum.MemoryGameWinStreak);
    }

    private void OnBackgroundTap()
    {
        if (NextStep() is { } step) _waits.Start(step);
    }

    private Func<Task>? NextStep() => State switch
    {
        TapToOpen => Knock,
        TapToRevealNext => RevealNextDrop,
        PauseAfterLastReveal => GoOnToNextCapsule,
        WaitForCapsuleAnimationBeforeExit => _haul is null ? EndAndLeave : ShowHaul,
        _ => null,
    };

    private async Task Knock()
    {
        State = TapAnimation;
        Play(AudioClipTypeEnum.SchrodingerCapsuleTap);
        _capsule.Knock();
        _camera.PlayTapToOpen();
        await _waits.Seconds(SecondsOfKnock, Object.Lifetime);
        if (++_tapCount < TapsToOpen)
        {
            State = TapToOpen;
            return;
        }

        if (!_capsules.TryOpen(_capsules.CurrentCapsuleType, [.. _dropQueue]))
        {
            Leave();
            return;
        }

        if (_interface.OpensAll) OpenOthers();
        Withhold(_haul is null ? _dropQueue : _haul.Drops);
        await Open();
    }

    private async Task Open()
    {
        State = CapsuleOpeningAnimation;
        Play(AudioClipTypeEnum.SchrodingerCapsuleOpen);
        _camera.Reset();
        _interface.SetAndDisplayInfo("");
        ShowCount();
        var first = _dropQueue.Dequeue();
        await _capsule.Open(first);
        _interface.SetAndDisplayInfo(first.DisplayText);
        await OnDropReveal(first, SecondsToSee);
    }

    /// <summary>Opens all other capsules too. The best finds of all then come out of this one.</summary>
    private void OpenOthers()
    {
        _haul = new CapsuleHaul();
        _haul.Add([.. _dropQueue]);
        var wasGolden = _haul.HasGolden;
        while (_capsules.GetFirstAvailableCapsule() is var next && _drops.Draw(next) is var more && _capsules.TryOpen(next, more))
            _haul.Add(more);
        if (_haul.HasGolden && !wasGolden) TurnGolden();
        ShowNext(_haul.Highlights);
    }

    /// <summary>The balances rise only when the player sees what the capsule held.</summary>
    private void Withhold(IEnumerable<BaseDropRewardData> hidden) => _balances.Withhold(
        hidden.OfType<ResourceDropRewardData>().GroupBy(static drop => drop.ResourceType)
            .ToDictionary(static drops => drops.Key, static drops => int.CreateSaturating(drops.Sum(static drop => drop.Count))));

    private void ShowNext(IReadOnlyList<BaseDropRewardData> drops)
    {
        _dropQueue.Clear();
        foreach (var drop in drops) _dropQueue.Enqueue(drop);
    }

    private void ShowCount() => _interface.UpdateCountInfoBox(_haul is null ? _dropQueue.Count : 0);

    private async Task RevealNextDrop()
    {
        State = RevealAnimation;
        Play(AudioClipTypeEnum.SchrodingerCapsuleDropReveal);
        ShowCount();
        var next = _dropQueue.Dequeue();
        _interface.SetAndDisplayInfo(next.DisplayText);
        await _capsule.PlayNext(next);
        await OnDropReveal(next, SecondsToSee - CapsuleMotion.HalfSwap);
    }

    /// <summary>
    /// The resource flies to its balance at once, so that the effect is over when the next drop appears. What many capsules held flies there from the list.
    /// </summary>
    private async Task OnDropReveal(BaseDropRewardData drop, float secondsToSee)
    {
        if (_haul is null) Withhold(_dropQueue);
        if (_haul is null && drop is ResourceDropRewardData { ResourceType: var resource }) _interface.Collect(resource);
        if (drop.IsTreasure) _interface.Cheer();
        _goesOnAt = _time.Elapsed + SecondsToAdmire;
        await _waits.Seconds(secondsToSee, Object.Lifetime);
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

    /// <summary>The best find stays in sight above the list, if there is room.</summary>
    private Task ShowHaul()
    {
        State = WaitForExitScene;
        _interface.HideDisplayInfo();
        return _interface.ShowSum(_haul!) ? Task.CompletedTask : _capsule.Exit();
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

    private void Play(AudioClipTypeEnum clip) => _signalBus.PlaySound(clip);
}
