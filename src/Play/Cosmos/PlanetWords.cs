namespace Quenvell.Play;

/// <summary>
/// "enter WhiteDwarf" creates a star that has become a white dwarf and flies there, "enter core" one of which only the core is left. "fly to planet" and
/// "fly to slot" work in its system. "size planet 2" selects the second size in the open design. The number "planets" counts those that were built.
/// </summary>
internal sealed class PlanetWords : IPlayWords
{
    private static readonly Vector3 Remote = new(900, 0, 900);

    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["enter", "core"] => Enter(StructureTypeEnum.None),
        ["enter", var name] when Enum.TryParse<StructureTypeEnum>(name, out var remnant) => Enter(remnant),
        ["size", "planet", var size] when int.TryParse(size, out var number) => new ActStep(play => ChooseSize(play.View, number)),
        ["fly", "to", "planet"] => new FlyToStep("planet", static view => Find(view, isSlot: false)),
        ["fly", "to", "planet", var uid] => new FlyToStep("planet", view => view.Get<PlanetMediator>().GetCurrentPlanetPosition(uid)),
        ["fly", "to", "slot"] => new FlyToStep("free orbit", static view => Find(view, isSlot: true)),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words) => words is ["planets"]
        ? static game => game.Get<PlanetManager>().GetDataFromSave().Count(static planet => !planet.IsSlot)
        : null;

    private static Vector3? Find(PlayView view, bool isSlot)
    {
        var planets = view.Get<PlanetMediator>();
        var star = view.Get<SpaceMediator>().GetCurrentSolarSystem();
        return planets.GetDataFromSave().Find(planet => planet.ParentUID == star && planet.IsSlot == isSlot) is { } found
            ? planets.GetCurrentPlanetPosition(found.UID)
            : null;
    }

    private static void ChooseSize(PlayView view, int number)
    {
        var window = view.Get<WindowsModel>().GetWindow(WindowTypeEnum.PlanetConfigurationWindow);
        if (window is not { IsOpen: true } || window.Object.GetInChildren<StepSlider>() is not { } sizes)
            throw new PlayException("no planet is being designed");
        sizes.Step = number - 1;
    }

    private static ActStep Enter(StructureTypeEnum remnant) => new(play =>
    {
        var signals = play.View.Get<SignalBus>();
        var uid = $"{remnant}";
        signals.Fire(new StructureBuildSignal
        {
            UID = uid, ParentUID = GalaxySectorData.FirstUID, StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = StructureTypeEnum.StarPopulationI, WorldPosition = Remote,
        });
        var star = play.View.Get<StarMediator>().GetDataFromSave(uid)!;
        star.CurrentStarState = remnant == StructureTypeEnum.None ? StarStateEnum.StarCore : StarStateEnum.SupernovaRemnant;
        star.SupernovaRemnantType = remnant;
        if (remnant != StructureTypeEnum.None) signals.Fire(new CreateFirstPlanetSlotSignal { ParentUID = uid });
        signals.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = uid });
    });
}
