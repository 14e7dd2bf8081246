namespace Quenvell.UI;

/// <summary>
/// The billboard of the singularity. Names the current layer, and lets the player travel to the neighbouring layers. In space it also offers the growth of the
/// black hole there, or later what that produces.
/// </summary>
public sealed class InitialSingularityBillboardDiegetic : BillboardDiegetic
{
    private const int MillisecondsToSettle = 200;

    [Content] private readonly Label _currentScaleLayer = null!;
    [Content] private readonly TravelButton _layerUpButton = null!;
    [Content] private readonly TravelButton _layerDownButton = null!;
    [Content] private readonly Button _blackHoleUpgradesButton = null!;
    [Content] private readonly Button _starburstWindowButton = null!;

    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly InitialSingularityReach _reach = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Waits _waits = null!;

    private Lifetime? _journey;

    /// <summary>The black hole that replaces the singularity in space. Null before there is one.</summary>
    private BlackHoleData? BlackHole => _blackHoles.GetDataFromSave().Find(static found => found.WorldPosition == Vector3.Zero);

    protected override void Created()
    {
        base.Created();
        _blackHoleUpgradesButton.Clicked += () => SignalBus.Fire(WindowSignal.Open(WindowTypeEnum.UpgradeBlackHoleWindow));
        _starburstWindowButton.Clicked += () => SignalBus.Fire(WindowSignal.Open(WindowTypeEnum.StarburstProductionWindow));
        SignalBus.Subscribe<InitialSingularityBillboardDiegeticActivateSignal>(signal => Set(signal.State), Object.Lifetime);
        SignalBus.Subscribe<ChangeInitialSingularityBillboardState>(OnChangeState, Object.Lifetime);
        SignalBus.Subscribe<TutorialCompletionSignal>(() => Set(_reach.CoversPlayer), Object.Lifetime);
        SignalBus.Subscribe<WormholeSignal>(OnWormhole, Object.Lifetime);
        SignalBus.Subscribe<WormholeAnimationEndSignal>(OnWormholeAnimationEnd, Object.Lifetime);
    }

    protected override void Enabled()
    {
        var here = _views.CurrentLayerType;
        _currentScaleLayer.Text = TravelButton.ScaleName(here);
        _layerUpButton.Show(here + 1, _milestones.IsOpen(here + 1));
        _layerDownButton.Show(here - 1, isUnlocked: true);
        var isGrown = BlackHole is { BlackHoleState: BlackHoleStateEnum.CentralBlackHole };
        _blackHoleUpgradesButton.Active = _views.IsInSpace && !isGrown;
        _starburstWindowButton.Active = _views.IsInSpace && isGrown;
    }

    /// <summary>Returns null until the player can travel, and in space until there is a black hole.</summary>
    protected override Vector3? FindPlace(string uid) => _milestones.AreAtomsOpen && (!_views.IsInSpace || BlackHole is not null) ? Vector3.Zero : null;

    protected override void OnEnter(string uid)
    {
        if (_journey is not null) Hide();
        else if (!_tutorials.IsTutorialStarted) Show(uid);
    }

    private void Set(bool isShown)
    {
        if (isShown && _journey is null) Show(UID);
        else Hide();
    }

    /// <summary>Black holes can also grow while the player is far away.</summary>
    private void OnChangeState(ChangeInitialSingularityBillboardState signal) => Set(signal.State && _reach.CoversPlayer);

    private void OnWormhole()
    {
        _journey ??= _holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons, Object.Lifetime);
        Hide();
    }

    private void OnWormholeAnimationEnd(WormholeAnimationEndSignal signal) => _waits.Start(async () =>
    {
        var journey = _journey;
        _journey = null;
        await _waits.Milliseconds(MillisecondsToSettle, Object.Lifetime);
        journey?.End();
        var knowsStars = _tutorials.IsTutorialDone(TutorialTypeEnum.BuildingStarTutorial) && _tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);
        Set(_reach.CoversPlayer && (knowsStars || signal.CurrentLayer != LayerTypeEnum.Space));
    });
}
