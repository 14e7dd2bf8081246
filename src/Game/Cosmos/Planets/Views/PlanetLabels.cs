namespace Quenvell.UI;

/// <summary>Keeps a label at each planet of the solar system that is shown, and at its free orbit.</summary>
public sealed class PlanetLabels : SceneComponent
{
    private PlanetManager _planets = null!;
    private SpaceMediator _space = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlanetManager planets, SpaceMediator space, SignalBus signalBus) => (_planets, _space, _signalBus) = (planets, space, signalBus);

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
