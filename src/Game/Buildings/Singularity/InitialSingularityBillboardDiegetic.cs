namespace Quenvell.UI;

/// <summary>
/// The billboard of the singularity. Names the current layer and lets the player travel to the neighbouring layers that are unlocked, or to the layer of their
/// next mission.
/// </summary>
public sealed class InitialSingularityBillboardDiegetic : BillboardDiegetic
{
    private const int MillisecondsToSettle = 200;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _currentScaleLayer = null!;
    [Content] private readonly TravelButton _layerUpButton = null!;
    [Content] private readonly TravelButton _layerDownButton = null!;
    [Content] private readonly TravelButton _questLayerButton = null!;

    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly InitialSingularityReach _reach = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly Waits _waits = null!;

    private FirstBlackHole _blackHole = null!;
    private Lifetime? _journey;
    private LayerTypeEnum? _questLayer;

    protected override void Created()
    {
        base.Created();
        _blackHole = Object.Get<FirstBlackHole>()!;
        SignalBus.Subscribe<InitialSingularityBillboardDiegeticActivateSignal>(OnActivate, Object.Lifetime);
        SignalBus.Subscribe<ChangeInitialSingularityBillboardState>(OnChangeState, Object.Lifetime);
        SignalBus.Subscribe<TutorialCompletionSignal>(OnLessonDone, Object.Lifetime);
        SignalBus.Subscribe<WormholeSignal>(OnWormhole, Object.Lifetime);
        SignalBus.Subscribe<WormholeAnimationEndSignal>(OnWormholeAnimationEnd, Object.Lifetime);
    }

    protected override void Enabled()
    {
        _title.Text = _blackHole.Data is { } blackHole ? BlackHoleUpgrades.NameOf(blackHole.BlackHoleState) : "Initial singularity";
        _currentScaleLayer.Text = TravelButton.ScaleName(_views.CurrentLayerType);
        _layerUpButton.Show(_views.CurrentLayerType + 1, _milestones.IsOpen(_views.CurrentLayerType + 1));
        _layerDownButton.Show(_views.CurrentLayerType - 1, isUnlocked: true);
    }

    protected override void Updated()
    {
        OfferQuestLayer();
    }

    /// <summary>Returns null until the player has brought home a first load and can travel. In space, there must also be a black hole.</summary>
    protected override Vector3? FindPlace(string uid) =>
        (!_views.IsInSpace || _blackHoles.GetDataFromSave() is { Count: > 0 })
        && _milestones.AreAtomsOpen && _wallet.GetPlayerDiscoveredResources() is { Count: > 0 } ? Vector3.Zero : null;

    protected override void OnEnter(string uid)
    {
        if (_journey is not null) Hide();
        else Show(uid);
    }

    /// <summary>Offers the layer of the next mission, unless one of the other two buttons leads there.</summary>
    private void OfferQuestLayer()
    {
        var layer = _way.Goal?.NextLayer is { } next && Math.Abs(next - _views.CurrentLayerType) > 1 ? next : LayerTypeEnum.None;
        if (layer == _questLayer) return;
        _questLayer = layer;
        _questLayerButton.Show(layer, isUnlocked: true);
    }

    private void Set(bool isShown)
    {
        if (isShown) Show(UID);
        else Hide();
    }

    private void OnActivate(InitialSingularityBillboardDiegeticActivateSignal signal) => Set(signal.State);

    /// <summary>Black holes can also grow while the player is far away.</summary>
    private void OnChangeState(ChangeInitialSingularityBillboardState signal) => Set(signal.State && _reach.CoversPlayer);

    /// <summary>Hides the billboard if the lesson has shown it to a player far away. A player who is here gets time to look around first.</summary>
    private void OnLessonDone()
    {
        if (!_reach.CoversPlayer) Hide();
        else if (!Object.Active) OnEnter(UID);
    }

    private void OnWormhole()
    {
        _journey ??= _holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons, Object.Lifetime);
        Hide();
    }

    private void OnWormholeAnimationEnd() => _waits.Start(async () =>
    {
        var journey = _journey;
        _journey = null;
        await _waits.Milliseconds(MillisecondsToSettle, Object.Lifetime);
        journey?.End();
        if (_reach.CoversPlayer) OnEnter(UID); // The player may have been moved on at once.
    });
}
