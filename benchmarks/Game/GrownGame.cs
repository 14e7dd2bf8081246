/*
 * Fills a game with buildings, gravitons, stars and civilizations by firing the game's own signals
 * and calling its managers. BuildGravitons works on the layer that is current when it is called,
 * so a caller switches layers first. EnterSystem opens a system that BuildSpace makes, so
 * BuildSpace has to come before it.
 */
namespace Corvamere.Benchmarks;

/// <summary>Gives an opened game what a player owns after three weeks.</summary>
internal static class GrownGame
{
    /// <summary>
    /// Must match the uid that BuildRemnant makes from the first entry of Remnants and the number
    /// 0.
    /// </summary>
    private const string OwnSystem = "WhiteDwarf0";

    private static readonly StructureTypeEnum[] Remnants =
        [StructureTypeEnum.WhiteDwarf, StructureTypeEnum.NeutronStar, StructureTypeEnum.Pulsar, StructureTypeEnum.Magnetar];
    private static readonly StructureTypeEnum[] YoungStars =
        [StructureTypeEnum.StarPopulationIII, StructureTypeEnum.StarPopulationIIBlueStraggler, StructureTypeEnum.StarPopulationI];
    private static readonly StructureTypeEnum[] Planets =
        [StructureTypeEnum.PlanetRocky1, StructureTypeEnum.PlanetWater1, StructureTypeEnum.PlanetGas1, StructureTypeEnum.PlanetIce1];

    public static void BuildBuildings(this OpenedGame game)
    {
        game.Application.Run(game.Application.Get<StructureOpenings>().OpenAll);
        // Read after OpenAll, and copied so that a signal that changes the saved list can't
        // disturb the loop.
        foreach (var site in game.Application.Get<StructureManager>().GetDataFromSave().ToArray())
        {
            game.Fire(new StructureResourcesUpdateSignal
            {
                UID = site.UID, StructureGroupType = StructureGroupTypeEnum.Quantum,
                Resources = game.Application.Get<StructureManager>().GetStructureResources(site.StructureType),
            });
        }
    }

    /// <summary>Builds a graviton with a string on each of the nearest fields of the layer.</summary>
    public static void BuildGravitons(this OpenedGame game, int count)
    {
        var automation = game.Application.Get<FieldAutomation>();
        // ToArray fixes the choice of fields before anything is built, so that both loops use the
        // same ones. If the layer has fewer playable fields than count, it takes those there are.
        var fields = game.FieldsFromMiddle().Take(count).ToArray();
        foreach (var field in fields) game.Application.Run(() => automation.Place(StructureTypeEnum.Graviton, field));
        foreach (var field in fields) game.Application.Run(() => automation.Place(StructureTypeEnum.ConveyorBelt, field));
    }

    private static IEnumerable<HotSpotData> FieldsFromMiddle(this OpenedGame game)
    {
        var layer = game.Application.Get<GameECSViewsManager>().CurrentLayerType;
        var reach = game.Application.Get<PlayableAreaMediator>().GetCurrentTileSizeArea();
        var fields = game.Application.Get<GenericFieldsManager>();
        // A reach of 2 runs from -2 to 2 on both axes, which gives 25 tiles before IsPlayable
        // filters them.
        return Enumerable.Range(-reach, 2 * reach + 1)
            .SelectMany(x => Enumerable.Range(-reach, 2 * reach + 1), static (x, y) => new Vector2Int(x, y)).Where(fields.IsPlayable)
            .SelectMany(tile => fields.GetHotSpotsOnTilePosition(tile, layer)).OrderBy(static field => field.WorldPosition.Length());
    }

    /// <summary>Builds black holes, young stars, and remnants with planets and civilizations.</summary>
    public static void BuildSpace(this OpenedGame game)
    {
        for (var region = 0; region < 3; region++)
        {
            game.Application.Run(game.Application.Get<SpaceShortcuts>().MakeBlackHole);
            for (var step = 0; step < 3; step++) game.Application.Run(game.Application.Get<SpaceShortcuts>().Grow);
        }

        for (var i = 0; i < 12; i++) BuildStar(game, $"star{i}", YoungStars[i % YoungStars.Length], Around(i, 900));
        // Eight remnants go through the four types twice, from WhiteDwarf0 to Magnetar3 and from
        // WhiteDwarf4 to Magnetar7.
        for (var i = 0; i < 8; i++) BuildRemnant(game, Remnants[i % Remnants.Length], i);
    }

    public static void EnterSystem(this OpenedGame game) =>
        game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = OwnSystem });

    private static void BuildRemnant(OpenedGame game, StructureTypeEnum remnant, int number)
    {
        var uid = $"{remnant}{number}";
        BuildStar(game, uid, StructureTypeEnum.StarPopulationI, Around(number, 1500));
        // Read right after the signal that builds the star, so Fire must have handled it by then.
        // The star starts as an ordinary one and becomes a remnant through its saved data.
        var star = game.Application.Get<StarMediator>().GetDataFromSave(uid)!;
        star.CurrentStarState = StarStateEnum.SupernovaRemnant;
        star.SupernovaRemnantType = remnant;
        game.Fire(new CreateFirstPlanetSlotSignal { ParentUID = uid });
        var planets = game.Application.Get<PlanetManager>();
        PlanetData? FindSlot() => planets.GetDataFromSave().Find(planet => planet.ParentUID == uid && planet.StructureType == StructureTypeEnum.PlanetSlot);
        // Looks for a slot anew in each pass, so slots that appear meanwhile are filled too. The
        // loop ends once no PlanetSlot is left under this star, so it relies on CreatePlanetSignal
        // turning the slot into a planet.
        for (var i = 0; FindSlot() is { } slot; i++)
        {
            game.Fire(new CreatePlanetSignal { UID = slot.UID, StructureType = Planets[i % Planets.Length] });
            game.Fire(new SpeedUpTimeSignal { Guid = slot.UID, Id = CompletedActionTypeEnum.PlanetBuild });
            game.Fire(new CreateCivilizationSignal { UID = slot.UID, ParentUID = uid, CivilizationType = CivilizationTypeEnum.SulfuricThermobionts + i });
        }
    }

    private static void BuildStar(OpenedGame game, string uid, StructureTypeEnum type, Vector3 place) => game.Fire(new StructureBuildSignal
    {
        UID = uid, ParentUID = GalaxySectorData.FirstUID, StructureGroupType = StructureGroupTypeEnum.Star, StructureType = type, WorldPosition = place,
    });

    /// <summary>
    /// Each number turns the bearing by the golden angle and adds 120 to the factor, which spreads
    /// the stars out: star 0 gets 900 and star 11 gets 900 + 1320 = 2220.
    /// </summary>
    private static Vector3 Around(int number, float distance) => Bearing.At(number * Bearing.GoldenAngle) * (distance + number * 120);
}
