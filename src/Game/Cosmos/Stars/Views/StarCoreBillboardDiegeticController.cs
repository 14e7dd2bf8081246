/*
 * Guides the player through the StarCore state of a star: first gather the particles, then take
 * the bare core or open the window that sells remnants. Fill derives the whole card from the saved
 * star and hides it once the star has left that state. The buttons change nothing here themselves
 * but fire signals, and the card follows when an update signal arrives. During a tutorial, coming
 * near is just remembered, and the card is shown when the tutorial completes or stops.
 */
namespace Quenvell.UI;

/// <summary>
/// Counts the particles that still lie around an exploded star. When all are gathered, the player takes its core or decides what becomes of it.
/// </summary>
public sealed class StarCoreBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _collectText = null!;
    [Content] private readonly Widget _checked = null!;
    [Content] private readonly PriceButton _collectButton = null!;
    [Content] private readonly Button _collectStarCoreButton = null!;
    [Content] private readonly Widget _starCore = null!;
    [Content] private readonly Button _buildButton = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly TutorialManager _tutorials = null!;

    /// <summary>
    /// Id of the star that the player is near, set in OnEnter even if a tutorial keeps the card
    /// hidden, and null after OnExit. ShowNear relies on it to make up for the skipped Show.
    /// </summary>
    private string? _near;

    private StarData? Star => _stars.GetDataFromSave(UID);

    protected override void Created()
    {
        base.Created();
        _collectButton.Clicked += SignalBus.Fire<StarExplosionParticleAutoCollectSignal>;
        _collectStarCoreButton.Clicked += TakeCore;
        _buildButton.Clicked += () => SignalBus.Fire(new SupernovaRemnantWindowSignal { UID = UID });
        SignalBus.Subscribe<StarCoreBillboardDiegeticActivateSignal>(OnActivate, Object.Lifetime);
        SignalBus.Subscribe<TutorialCompletionSignal>(ShowNear, Object.Lifetime);
        SignalBus.Subscribe<StopTutorialSignal>(ShowNear, Object.Lifetime);
        SignalBus.Subscribe<SpaceActivateLayerSignal>(Hide, Object.Lifetime);
        SignalBus.Subscribe<ChangeLayerSignal>(Hide, Object.Lifetime);
    }

    protected override void Enabled()
    {
        SignalBus.Subscribe<UpdateResourceViewsSignal>(Fill, WhileEnabled);
        SignalBus.Subscribe<UpdateStarDiegeticSignal>(Fill, WhileEnabled);
        Fill();
    }

    /// <summary>A lesson shows the card itself when it comes to it.</summary>
    protected override void OnEnter(string uid)
    {
        _near = uid;
        if (!_tutorials.IsTutorialStarted) Show(uid);
    }

    protected override void OnExit(string uid)
    {
        _near = null;
        base.OnExit(uid);
    }

    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { CurrentStarState: StarStateEnum.StarCore } star ? star.StarPosition : null;

    private void ShowNear()
    {
        // Leaves a card alone that is already open, for example because a lesson has activated it.
        if (_near is not null && !Object.Active) Show(_near);
    }

    /// <summary>
    /// Both refresh signals lead here without a check of their star id, which works because the
    /// content is read from UID and not from the signal.
    /// </summary>
    private void Fill()
    {
        if (Star is not { CurrentStarState: StarStateEnum.StarCore } star)
        {
            Hide();
            return;
        }

        // Sums over all particle types, so 3 of one and 2 of another show as 5. Zero switches the
        // card from gathering to choosing.
        var left = CollectionUtils.Sum(star.PersistentParticlesToCollect);
        _collectText.Text = $"{left}";
        _checked.Active = left == 0;
        _collectButton.Object.Active = left > 0;
        _collectButton.Show(ResourceTypeEnum.Tachyon, StardustSale.Price);
        _collectStarCoreButton.Interactable = _buildButton.Interactable = left == 0;
        _starCore.Alpha = left == 0 ? 1 : 0.35f;

        // A first star that becomes the black hole of its region looks like the others until all is gathered.
        _buildButton.Active = !_remnants.LeavesOnlyCore(star) && (left == 0 || star.StarType != StructureTypeEnum.StarPopulationIII);
        // Exactly one of the two buttons is visible. A StarPopulationIII star in the middle of a
        // region with 5 particles left shows the core button, disabled. At 0 the build button
        // replaces it.
        _collectStarCoreButton.Active = !_buildButton.Active;
    }

    /// <summary>
    /// Sets no remnant type in the signal, unlike a purchase in SupernovaRemnants. The signal
    /// carries no star id either, since it applies to the star of the current solar system.
    /// </summary>
    private void TakeCore()
    {
        if (Star is null) return;
        SignalBus.Fire(new StarStateChangePrepareSignal { StarState = StarStateEnum.SupernovaRemnant });
        SignalBus.Fire<BlackHoleProgressSignal>();
        Hide();
    }

    private void OnActivate(StarCoreBillboardDiegeticActivateSignal signal)
    {
        if (signal.State) Show(signal.UID);
        else Hide();
    }
}
