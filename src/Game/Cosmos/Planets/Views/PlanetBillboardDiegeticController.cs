/*
 * Wires its buttons once in Created, and they read UID only when clicked, so they act on the
 * planet that the card shows then. Refresh chooses the visible parts from the saved planet, when
 * the card is enabled and again on each PlanetStateModifySignal. Updated only moves the pin.
 */
namespace Quenvell.UI;

/// <summary>
/// Card of the planet or free orbit that the player is near. It leads to the design of a planet, finishes a planet at once, or shows what the planet yields
/// and who lives there.
/// </summary>
public sealed class PlanetBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Button _configurationState = null!;
    [Content] private readonly TimerPanel _buildState = null!;
    [Content] private readonly Widget _lifeState = null!;
    [Content] private readonly Button _buttonProduction = null!;
    [Content] private readonly Button _buttonCivilization = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly PlanetMediator _places = null!;
    [Service] private readonly CivilizationMediator _civilizations = null!;

    protected override void Created()
    {
        base.Created();
        _configurationState.Clicked += () => SignalBus.Fire(new PlanetTypeSelectWindowSignal { UID = UID });
        _buttonProduction.Clicked += () => SignalBus.Fire(new PlanetProductionWindowSignal { UID = UID });
        _buttonCivilization.Clicked += OpenCivilization;
        SignalBus.Subscribe<SpaceActivateLayerSignal>(Hide, Object.Lifetime);
        SignalBus.Subscribe<ChangeLayerSignal>(Hide, Object.Lifetime);
    }

    protected override Vector3? FindPlace(string uid) => _places.GetCurrentPlanetPosition(uid);

    protected override void Enabled()
    {
        // Ends when the card is disabled, so the Refresh below catches up on what changed in the
        // meantime.
        SignalBus.Subscribe<PlanetStateModifySignal>(Refresh, WhileEnabled);
        Refresh();
    }

    /// <summary>Moves the card with its planet.</summary>
    protected override void Updated()
    {
        // The position is null while the solar system isn't shown, and the card then keeps its
        // last place.
        if (_places.GetCurrentPlanetPosition(UID) is { } place) Object.Get<Pin>()!.Point = place;
    }

    private void Refresh()
    {
        if (_planets.GetDataFromSave(UID) is not { } planet) return;
        _title.Text = planet.IsSlot ? "Free orbit" : _planets.GetFullName(planet);
        _configurationState.Active = planet.IsSlot;
        // A free orbit is saved in the Configuration state, so it shows neither this timer nor the
        // production buttons.
        _buildState.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _buildState.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
        _lifeState.Active = planet.CurrentPlanetState == PlanetStateEnum.Production;
    }

    private void OpenCivilization()
    {
        // Peoples are looked up by the id of their planet, so null means that nobody lives here
        // yet.
        if (_civilizations.GetDataFromSave(UID) is null) SignalBus.Fire(new CivilizationConfigurationWindowSignal { PlanetUID = UID });
        else SignalBus.Fire(new CivilizationDetailsWindowSignal { UID = UID });
    }
}
