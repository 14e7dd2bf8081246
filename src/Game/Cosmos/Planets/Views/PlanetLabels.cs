namespace Quenvell.UI;

/// <summary>
/// Labels the planets and the free orbit of the solar system that is shown. The labels don't cover each other. The nearest one has the first right to its
/// place, then those of towns with wishes.
/// </summary>
public sealed class PlanetLabels : SceneComponent
{
    private readonly List<Box> _taken = [];
    private readonly List<Box> _worlds = [];

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly ThingsOnScreen _things = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<SpaceActivateLayerSignal>(
            signal => Show(signal.SpaceViewToShow == SpaceViewTypeEnum.SolarSystem ? signal.GUID : null), Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(() => Show(null), Object.Lifetime);
        _signalBus.Subscribe<CreateFirstPlanetSlotSignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
        _signalBus.Subscribe<CreatePlanetSignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
        _signalBus.Subscribe<CreateCivilizationSignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
        _signalBus.Subscribe<PlanetStateModifySignal>(() => Show(_space.GetCurrentSolarSystem()), Object.Lifetime);
    }

    protected override void Updated()
    {
        if (Object.Children.Count == 0) return;
        _taken.Clear();
        _worlds.Clear();
        _things.AddWorlds(_worlds, gap: 0);
        var nearest = FindNearest();
        if (nearest is not null) MakeRoom(nearest);
        foreach (var hasWish in (ReadOnlySpan<bool>)[true, false])
        {
            for (var i = 0; i < Object.Children.Count; i++)
            {
                if (Object.Children[i].Get<PlanetDiegeticController>() is { } label && label != nearest && label.HasWish == hasWish) MakeRoom(label);
            }
        }
    }

    private PlanetDiegeticController? FindNearest()
    {
        if (_world.FindPlayerPlace() is not { } player) return null;
        var (nearest, least) = ((PlanetDiegeticController?)null, float.PositiveInfinity);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i].Get<PlanetDiegeticController>() is { Place: { } place } label && Vector3.Distance(place, player) is var way && way < least)
                (nearest, least) = (label, way);
        }

        return nearest;
    }

    private void MakeRoom(PlanetDiegeticController label) => label.Object.Get<PlanetLabelSide>()!.MakeRoom(label.Body, _taken, _worlds);

    private void Show(string? star) => Object.Get<ItemList>()!.Show<PlanetDiegeticController, PlanetData>(
        star is null ? [] : _planets.GetDataFromSave().FindAll(planet => planet.ParentUID == star),
        static (label, planet) => label.Show(planet));
}
