namespace Quenvell.UI;

/// <summary>
/// Counts the particles that still lie around an exploded star. When all are gathered, the player takes its core or decides what becomes of it.
/// </summary>
public sealed class StarCoreBillboardDiegeticController : BillboardDiegetic
{
    private const float Waiting = 0.45f;

    [Content] private readonly Label _collectText = null!;
    [Content] private readonly Widget _checked = null!;
    [Content] private readonly Label _collectNote = null!;
    [Content] private readonly PriceButton _collectButton = null!;
    [Content] private readonly Button _collectStarCoreButton = null!;
    [Content] private readonly Widget _starCore = null!;
    [Content] private readonly Button _buildButton = null!;
    [Content] private readonly Widget _gathering = null!;
    [Content] private readonly Label _gathered = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly SupernovaRemnants _remnants = null!;

    private StarData? Star => _stars.GetDataFromSave(UID);

    protected override void Created()
    {
        base.Created();
        _collectButton.Clicked += SignalBus.Fire<StarExplosionParticleAutoCollectSignal>;
        _collectButton.IsSpare = true; // A short flight does the same for nothing.
        _collectStarCoreButton.Clicked += TakeCore;
        _buildButton.Clicked += OpenRemnants;
        SignalBus.Subscribe<StarCoreBillboardDiegeticActivateSignal>(OnActivate, Object.Lifetime);
        SignalBus.Subscribe<SpaceActivateLayerSignal>(Hide, Object.Lifetime);
        SignalBus.Subscribe<ChangeLayerSignal>(Hide, Object.Lifetime);
    }

    protected override void Enabled()
    {
        SignalBus.Subscribe<UpdateResourceViewsSignal>(Fill, WhileEnabled);
        SignalBus.Subscribe<UpdateStarDiegeticSignal>(Fill, WhileEnabled);
        _gathering.Active = Star is { } star && CollectionUtils.Sum(star.PersistentParticlesToCollect) > 0;
        Fill();
    }

    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { CurrentStarState: StarStateEnum.StarCore } star ? star.StarPosition : null;

    private void Fill()
    {
        if (Star is not { CurrentStarState: StarStateEnum.StarCore } star)
        {
            Hide();
            return;
        }

        var left = CollectionUtils.Sum(star.PersistentParticlesToCollect);
        _collectText.Text = $"{left}";
        _collectNote.Text = left == 1 ? "loose atom" : "loose atoms";
        _checked.Active = left == 0;
        _collectNote.Active = _collectButton.Object.Active = left > 0;
        _gathered.Active = left == 0; // In the place of the button, so that no other button moves to where the player has just pressed.
        _collectButton.Show(ResourceTypeEnum.Tachyon, StardustSale.Price);
        _collectStarCoreButton.Interactable = _buildButton.Interactable = left == 0;
        _starCore.Alpha = left == 0 ? 1 : Waiting;

        // A first star that becomes the black hole of its region looks like the others until all is gathered.
        _buildButton.Active = !_remnants.LeavesOnlyCore(star) && (left == 0 || star.StarType != StructureTypeEnum.StarPopulationIII);
        _collectStarCoreButton.Active = !_buildButton.Active;
        (_buildButton.Find<Label>("Text").Text, _gathered.Text) =
            _remnants.IsOffered(star.StarUID, StructureTypeEnum.BlackHole) ? ("Make black hole", "It is heavy enough")
            : ("Choose remnant", _buildButton.Active ? "It waits for your choice" : "Black holes live on cores");
    }

    private void TakeCore()
    {
        if (Star is null) return;
        SignalBus.Fire(new StarStateChangePrepareSignal { StarState = StarStateEnum.SupernovaRemnant });
        SignalBus.Fire<BlackHoleProgressSignal>();
        SignalBus.Fire(new UIFXPlayRewardSignal { Resources = [ResourceTypeEnum.StarCore], EmitterRect = _collectStarCoreButton });
        Hide();
    }

    /// <summary>The billboard stays behind the window, for players who close it without a choice.</summary>
    private void OpenRemnants() => SignalBus.Fire(new SupernovaRemnantWindowSignal { UID = UID });

    private void OnActivate(StarCoreBillboardDiegeticActivateSignal signal)
    {
        if (signal.State) Show(signal.UID);
        else Hide();
    }
}
