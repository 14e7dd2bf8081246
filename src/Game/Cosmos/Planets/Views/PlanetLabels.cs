namespace Quenvell.UI;

/// <summary>Labels the planets and the free orbit of the solar system that is shown. The labels don't cover each other.</summary>
public sealed class PlanetLabels : SceneComponent
{
    private readonly List<Box> _taken = [];
    private readonly List<Box> _worlds = [];

    private PlanetManager _planets = null!;
    private SpaceMediator _space = null!;
    private ThingsOnScreen _things = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlanetManager planets, SpaceMediator space, ThingsOnScreen things, SignalBus signalBus) =>
        (_planets, _space, _things, _signalBus) = (planets, space, things, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<SpaceActivateLayerSignal>(
            signal => Show(signal.SpaceViewToShow == SpaceViewTypeEnum.SolarSystem ? signal.GUID : null), Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(() => Show(null), Object.Lifetime);
        _signalBus.Subscribe<CreateFirstPlanetSlotSignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
        _signalBus.Subscribe<CreatePlanetSignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
        _signalBus.Subscribe<PlanetStateModifySignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
    }

    protected override void Updated()
    {
        if (Object.Children.Count == 0) return;
        _taken.Clear();
        _worlds.Clear();
        _things.AddWorlds(_worlds, gap: 0);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var label = Object.Children[i];
            label.Get<PlanetLabelSide>()?.MakeRoom(label.Get<PlanetDiegeticController>()!.Body, _taken, _worlds);
        }
    }

    private void Show(string? star) => Object.Get<ItemList>()!.Show<PlanetDiegeticController, PlanetData>(
        star is null ? [] : _planets.GetDataFromSave().FindAll(planet => planet.ParentUID == star),
        static (label, planet) => label.Show(planet));
}
