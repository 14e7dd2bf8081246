namespace Quenvell.UI;

/// <summary>Shows the state of a planet: the time until it is built, and what its production waits for.</summary>
public sealed class PlanetStateLabel : SceneComponent
{
    [Content] private readonly Label _stateText = null!;
    [Content] private readonly TimerText _timeText = null!;

    [Service] private readonly PlanetProduction _production = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;

    private PlanetData? _planet;
    private bool _isWaiting;

    /// <summary>Whether the planet is being built, or its production waits for something.</summary>
    public bool HasNews => _planet is { IsSlot: false } && (_isWaiting || _planet.CurrentPlanetState == PlanetStateEnum.Build);

    public void Show(PlanetData planet)
    {
        _planet = planet;
        ShowState(planet, isWaiting: false);
        _timeText.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _timeText.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
    }

    protected override void Updated()
    {
        if (_planet is { } planet && IsWaiting(planet) != _isWaiting) ShowState(planet, !_isWaiting);
    }

    private bool IsWaiting(PlanetData planet) =>
        planet.CurrentPlanetState == PlanetStateEnum.Production && !_timers.HasTimer(planet.UID, _production.CycleTimer);

    private void ShowState(PlanetData planet, bool isWaiting)
    {
        _isWaiting = isWaiting;
        var cost = isWaiting ? _production.GetCycles().FirstOrDefault(cycle => cycle.UID == planet.UID)?.Cost : null;
        _stateText.Text = $"State: <color=green>{(cost is null ? planet.CurrentPlanetState : ProducerTexts.TellWaiting(cost, _wallet))}</color>";
    }
}
