/*
 * Builds up a varied piece of space, describes it as text, restarts the game with one save file
 * deleted and expects the same text again. Grow makes the objects through MakeBlackHole, Light and
 * End, which take a site through the stages of a star's life by setting its data and firing
 * signals. Tell turns the result into sorted lines, so two states are equal when their
 * descriptions are. A region, its star and the black hole that follows share one UID, and the
 * helpers depend on that.
 */
namespace Quenvell.Tests;

/// <summary>Whichever file of space is missing, the player finds their regions, stars and civilizations in the same places.</summary>
public sealed class SpaceRecoveryTest : IDisposable
{
    private const string Sector = GalaxySectorData.FirstUID;

    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(SaveFileEnum.BlackHole)]
    [InlineData(SaveFileEnum.StarburstRegions)]
    [InlineData(SaveFileEnum.Stars)]
    [InlineData(SaveFileEnum.Space)]
    [InlineData(SaveFileEnum.Structures)]
    [InlineData(SaveFileEnum.Planets)]
    public void Objects_of_a_lost_file_are_restored_from_the_other_files(SaveFileEnum file)
    {
        Grow();
        // Must be taken before the restart, as it is the only record of what space looked like.
        var before = Tell();
        // The deletion runs within the restart, between the old and the new run of the game. The
        // backup goes too, so that the content has to come from the other files.
        _game.Restart(meanwhile: () =>
        {
            var lost = Path.Combine(_game.Host.Folders.Saves, $"{file}.dat");
            File.Delete(lost);
            File.Delete(lost + ".bak");
        });
        Assert.Equal(before, Tell());
        // The loss must be reported exactly once, in an error that names the file. Further errors
        // during the recovery would fail the test as well.
        Assert.Contains($"{file}.dat", Assert.Single(_game.Log.TakeErrors()));
    }

    /// <summary>The first region produces. In the second one, a star shines, and another one has left a white dwarf with an inhabited planet.</summary>
    private void Grow()
    {
        var middle = MakeBlackHole(area: 0);
        // Growing twice and then removing the sites gives the first region a black hole in a later
        // state than the second one, so both kinds have to survive the loss.
        for (var step = 0; step < 2; step++) _game.Do(() => _game.Get<BlackHoleUpgrades>().Grow(_game.Get<BlackHoleMediator>().GetDataFromSave(middle)!));
        // SitesAround returns a new list, so removing structures from the save does not disturb
        // this loop.
        foreach (var swallowed in SitesAround(middle)) _game.Do(() => _game.Get<StructureManager>().RemoveElementFromSave(swallowed.UID));

        var area = _game.Get<GalaxySectorController>().GetAreas(Sector)[1];
        // The second region must exist before MakeBlackHole is called for it, because that method
        // picks the region by its index in the save.
        _game.Do(() => _game.Get<StarburstRegionManager>().AddCentre(Sector, 1, area.BlackHoleSpawnPoint.SpawnPoint));
        var far = MakeBlackHole(area: 1);
        var sites = SitesAround(far);
        // Two sites are needed here: the first star keeps shining, while the second goes on to
        // become the white dwarf. Sites beyond these stay unfinished, and Tell lists them as such.
        Light(sites[0].UID);
        Light(sites[1].UID);
        End(sites[1].UID, StructureTypeEnum.WhiteDwarf);
        // A value other than the default shows whether the progress itself is restored, and not
        // just the black hole.
        _game.Get<BlackHoleMediator>().GetDataFromSave(far)!.Progress = 1;

        // End has asked for a first planet slot around the white dwarf. The civilization below
        // names sites[1] as its parent, so the first saved planet has to be that one.
        var planet = _game.Get<PlanetManager>().GetDataFromSave()[0].UID;
        _game.Fire(new CreatePlanetSignal { UID = planet, StructureType = StructureTypeEnum.PlanetRocky1 });
        // Ends the construction at once, so that the civilization is created on a finished planet.
        _game.Fire(new SpeedUpTimeSignal { Guid = planet, Id = CompletedActionTypeEnum.PlanetBuild });
        _game.Fire(new CreateCivilizationSignal { UID = planet, ParentUID = sites[1].UID, CivilizationType = CivilizationTypeEnum.Ferrumcrafters });
    }

    /// <summary>
    /// Takes a region through its whole life: set up, lit as a star, ended as a black hole. The UID
    /// returned is that of the region, and SitesAround finds the sites of the black hole by it.
    /// </summary>
    private string MakeBlackHole(int area)
    {
        var region = _game.Get<StarburstRegionManager>().GetDataFromSave()[area];
        _game.Do(() => _game.Get<SpaceShortcuts>().SetUp(region));
        Light(region.UID);
        End(region.UID, StructureTypeEnum.BlackHole);
        return region.UID;
    }

    private List<StructureData> SitesAround(string blackHole) =>
        _game.Get<StructureManager>().GetDataFromSave().FindAll(site => site.BlackHoleUID == blackHole);

    /// <summary>
    /// Needs a structure with this UID in the save. It counts as built with nothing left to
    /// deliver, and the signal then leads to the star, which must exist by the last line, where its
    /// state is set to Life.
    /// </summary>
    private void Light(string uid)
    {
        var site = _game.Get<StructureManager>().GetDataFromSave(uid)!;
        site.IsBuilt = true;
        site.Resources = [];
        _game.Fire(new StructureBuildSignal
        {
            UID = uid, ParentUID = Sector, OtherRelationUID = site.BlackHoleUID, StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = site.StructureType, WorldPosition = site.WorldPosition,
        });
        _game.Get<StarMediator>().GetDataFromSave(uid)!.CurrentStarState = StarStateEnum.Life;
    }

    private void End(string uid, StructureTypeEnum remnant)
    {
        var star = _game.Get<StarMediator>().GetDataFromSave(uid)!;
        // The star is put into its core stage before the signal announces the remnant, so Light
        // has to come before End for the same UID.
        star.CurrentStarState = StarStateEnum.StarCore;
        _game.Fire(new StarStateChangeSignal { GUID = uid, StarState = StarStateEnum.SupernovaRemnant, SupernovaRemnantType = remnant });
        _game.Fire(new StructureCreationSignal
        {
            UID = uid, ParentUID = Sector, StructureGroupType = StructureGroupTypeEnum.SuperNovaRemnant, StructureType = remnant, IsBuilt = true,
            WorldPosition = star.StarPosition,
        });
        // Comes last, when the remnant that the slot belongs to has been created.
        _game.Fire(new CreateFirstPlanetSlotSignal { ParentUID = uid });
    }

    /// <summary>Describes everything that the player can find in space.</summary>
    private string Tell()
    {
        // The sector is shown first, so that both descriptions are made from the same view,
        // whatever was open before.
        _game.Fire(new SpaceActivateLayerSignal { SpaceViewToShow = SpaceViewTypeEnum.GalaxySector, GUID = Sector });
        // Planets are told by parent, orbit, type and state, and stars by place rather than by
        // their own UID. A restored object may thus have another UID there, but solar systems must
        // keep theirs.
        IEnumerable<string> found =
        [
            .. _game.Get<StarburstRegionManager>().GetDataFromSave()
                .Select(region => $"region {region.Area} {region.StarType} {region.StructureType} {region.StarburstRegionState}"),
            .. _game.Get<BlackHoleMediator>().GetDataFromSave().Select(hole => $"black hole {hole.WorldPosition} {hole.BlackHoleState} {hole.Progress}"),
            .. _game.Get<StarMediator>().GetDataFromSave()
                .Select(star => $"star {star.StarPosition} {star.StarType} {star.CurrentStarState} {star.SupernovaRemnantType} {star.BlackHoleUID}"),
            .. _game.Get<StarSites>().FindUnfinished().Select(site => $"site {site.WorldPosition} {site.StructureType} {site.BlackHoleUID}"),
            .. _game.Get<SolarSystemController>().GetDataFromSave().Select(system => $"system {system.Position} {system.UID} {system.BlackHoleUID}"),
            .. _game.Get<PlanetMediator>().GetDataFromSave()
                .Select(planet => $"planet {planet.ParentUID} {planet.Orbit} {planet.StructureType} {planet.CurrentPlanetState}"),
            $"centre {_game.Get<GalaxyController>().GetDataFromSave()[0].CenterUID}",
            $"first region {_game.Get<GalaxySectorController>().GetDataFromSave()[0].IsFirstStarburstRegionBuilt}",
        ];
        // Sorting makes the text independent of the order in which the objects come back from the
        // other files.
        return string.Join("\n", found.Order(StringComparer.Ordinal));
    }
}
