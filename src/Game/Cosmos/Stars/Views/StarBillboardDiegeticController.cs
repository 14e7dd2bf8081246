/*
 * Fills a billboard from the star data that StarMediator holds under UID, looked up anew at each
 * refresh instead of being kept. Signals for showing and hiding are heard for the whole lifetime
 * of the object, those that refresh the content just while it is enabled. FindPlace decides which
 * states get a billboard, and OnStar uses it to tell whether to fill or hide.
 */
namespace Quenvell.UI;

/// <summary>Names the star that the player is near and finishes its state for Skipits. Later it leads to the production around the remnant.</summary>
public sealed class StarBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly TimerPanel _lifeStarState = null!;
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
        // Catches up with changes whose signals came while the billboard was disabled.
        Fill();
    }

    /// <summary>Returns null for an exploded star, since its core has a billboard of its own.</summary>
    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { CurrentStarState: not (StarStateEnum.None or StarStateEnum.Explosion or StarStateEnum.StarCore) } star
            ? star.StarPosition
            : null;

    private void Fill()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        var isBurning = star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life;
        // Any state but Build gets the life timer here. That matters for Life alone, since the
        // panel is inactive in the later states.
        var timer = star.CurrentStarState == StarStateEnum.Build ? CompletedActionTypeEnum.StarBuild : CompletedActionTypeEnum.StarMaxLife;
        _title.Text = $"{_stars.GetStarName(star.NameIndex)} <small>{(isBurning ? StarTexts.ShortName(star.StarType) : StarTexts.Stage(star))}</small>";
        _lifeStarState.Object.Active = isBurning;
        _lifeStarState.Show(UID, timer, StarTexts.Stage(star));
        // A white dwarf gets the button, while a dust cloud (remnant None) and a black hole don't.
        // Without planets it is visible but can't be pressed, which is why CreatePlanetSignal
        // refills the billboard.
        _productionButton.Active = !isBurning && star.SupernovaRemnantType is not (StructureTypeEnum.None or StructureTypeEnum.BlackHole);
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
