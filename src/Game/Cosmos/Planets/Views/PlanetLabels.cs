namespace Quenvell.UI;

/// <summary>Labels the planets and the free orbit of the solar system that is shown.</summary>
public sealed class PlanetLabels : SceneComponent
{
    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<SpaceActivateLayerSignal>(
            signal => Show(signal.SpaceViewToShow == SpaceViewTypeEnum.SolarSystem ? signal.GUID : null), Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(() => Show(null), Object.Lifetime);
        _signalBus.Subscribe<CreateFirstPlanetSlotSignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
        _signalBus.Subscribe<CreatePlanetSignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
        _signalBus.Subscribe<PlanetStateModifySignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
    }

    private void Show(string? star) => Object.Get<ItemList>()!.Show<PlanetDiegeticController, PlanetData>(
        star is null ? [] : _planets.GetDataFromSave().FindAll(planet => planet.ParentUID == star),
        static (label, planet) => label.Show(planet));
}
