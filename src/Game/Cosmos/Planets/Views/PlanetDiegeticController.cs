namespace Quenvell.UI;

/// <summary>Label that moves with a planet and shows its name, its type and its state.</summary>
public sealed class PlanetDiegeticController : SceneComponent
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _typeText = null!;
    [Content] private readonly Widget _state = null!;
    [Content] private readonly Label _stateText = null!;
    [Content] private readonly TimerText _timeText = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly PlanetMediator _places = null!;
    [Service] private readonly OpenBillboards _billboards = null!;

    private PlanetData? _planet;

    public void Show(PlanetData planet)
    {
        _planet = planet;
        _nameText.Text = planet.IsSlot ? "Free orbit" : _planets.GetFullName(planet);
        _typeText.Text = planet.IsSlot ? "" : _planets.GetTitle(planet);
        _typeText.Active = _state.Active = !planet.IsSlot;
        _stateText.Text = $"State: <color=green>{planet.CurrentPlanetState}</color>";
        _timeText.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _timeText.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
    }

    /// <summary>The label is hidden where the billboard shows the same.</summary>
    protected override void Updated()
    {
        if (_planet is null) return;
        var place = _places.GetCurrentPlanetPosition(_planet.UID);
        if (place is { } there && _billboards.IsAnyAbout(there, PlanetsView.SlotRadius)) place = null;
        Object.Get<Pin>()!.Point = place;
    }
}
