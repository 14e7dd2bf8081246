namespace Quenvell.UI;

/// <summary>
/// Names the star that the player is near and finishes its state for Skipits. Later it leads to the first free orbit or the production around the remnant, or
/// from dust to the next star or the black hole.
/// </summary>
public sealed class StarBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Label _starLifeStep = null!;
    [Content] private readonly TimerPanel _timer = null!;
    [Content] private readonly Widget _lifeStarState = null!;
    [Content] private readonly Widget _productionStarState = null!;
    [Content] private readonly Label _productionName = null!;
    [Content] private readonly Button _productionButton = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;

    protected override void Created()
    {
        base.Created();
        _productionButton.Clicked += () => SignalBus.Fire(new SolarSystemProductionWindowSignal { UID = UID });
        SignalBus.Subscribe<StarBillboardDiegeticActivateSignal>(OnActivate, Object.Lifetime);
        SignalBus.Subscribe<StarExplosionSignal>(Hide, Object.Lifetime);
    }

    protected override void Enabled()
    {
        SignalBus.Subscribe<UpdateStarDiegeticSignal>(OnStar, WhileEnabled);
        SignalBus.Subscribe<CreatePlanetSignal>(Fill, WhileEnabled);
        Fill();
    }

    /// <summary>Returns null for an exploded star, since its core has a billboard of its own.</summary>
    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { CurrentStarState: not (StarStateEnum.None or StarStateEnum.Explosion or StarStateEnum.StarCore) } star
            ? star.StarPosition
            : null;

    private static bool IsBurning(StarData star) => star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life;

    private void Fill()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        _title.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType);
        _starType.Active = IsBurning(star);
        _starLifeStep.Text = StarTexts.Stage(star);
        var isForming = star.CurrentStarState == StarStateEnum.Build;
        _timer.Show(UID, isForming ? CompletedActionTypeEnum.StarBuild : CompletedActionTypeEnum.StarMaxLife);
        _timer.EndText = isForming ? "Finish now" : "Let it burn out";
        _productionStarState.Active = !IsBurning(star) && star.SupernovaRemnantType is not (StructureTypeEnum.None or StructureTypeEnum.BlackHole);
        _lifeStarState.Active = !_productionStarState.Active;
        _productionName.Text = StarTexts.Stage(star);
        _productionButton.Interactable = _planets.HasPlanets(UID);
    }

    private void OnStar(UpdateStarDiegeticSignal signal)
    {
        if (signal.GUID != UID) return;
        if (FindPlace(UID) is null) Hide();
        else Fill();
    }

    private void OnActivate(StarBillboardDiegeticActivateSignal signal)
    {
        if (signal.State) Show(signal.UID);
        else Hide();
    }
}
