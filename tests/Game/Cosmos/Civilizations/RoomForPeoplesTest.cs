/*
 * Checks that an extra orbit opens for the last people when no place is left for it, and that the
 * orbit is kept for that people. The test writes regions, a star, planets and the other peoples
 * straight into the save, then fires the price and experience that let the game react. Rows that
 * must not open an orbit end after the count, and the others follow the free orbit through the
 * errand and goal to the finished planet.
 */
namespace Quenvell.Tests;

public sealed class RoomForPeoplesTest
{
    /// <summary>All stars have ended, and other planets circle them on every orbit. The last people wants its own kind of planet at a white dwarf.</summary>
    [Theory]
    [InlineData(StructureTypeEnum.WhiteDwarf, 3, true, true)]
    [InlineData(StructureTypeEnum.WhiteDwarf, 3, false, false)]
    [InlineData(StructureTypeEnum.WhiteDwarf, 2, true, false)]
    [InlineData(StructureTypeEnum.NeutronStar, 5, true, false)]
    public void A_people_that_no_orbit_is_left_for_gets_another_one(StructureTypeEnum remnant, int planets, bool isLastStar, bool opens)
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Get<StarburstRegionMediator>().GetDataFromSave().Clear();
        // Fills the areas of the first sector with regions. Starting at 2 leaves areas 0 and 1
        // empty, so there is still room for another star and no extra orbit is needed.
        for (var area = isLastStar ? 0 : 2; area < game.Get<GalaxySectorController>().GetAreas(GalaxySectorData.FirstUID).Count; area++)
        {
            game.Get<StarburstRegionMediator>().GetDataFromSave().Add(new StarburstRegionData
            {
                UID = $"region {area}", ParentUID = GalaxySectorData.FirstUID, Area = area, StarburstRegionState = StarburstRegionStateEnum.Small,
            });
        }

        game.Get<StarMediator>().GetDataFromSave().Add(new StarData
        {
            StarUID = "star", CurrentStarState = StarStateEnum.SupernovaRemnantComplete, SupernovaRemnantType = remnant,
        });
        // This is the game's own list and not a copy, so the orbit that the game adds later shows
        // up in it.
        var orbits = game.Get<PlanetMediator>().GetDataFromSave();
        for (var orbit = 0; orbit < planets; orbit++)
        {
            orbits.Add(new PlanetData
            {
                UID = $"planet {orbit}", ParentUID = "star", Orbit = orbit, StructureType = StructureTypeEnum.PlanetWater1,
                PlanetGroupType = PlanetGroupTypeEnum.PlanetWater, CurrentPlanetState = PlanetStateEnum.Production,
            });
        }

        var last = game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.SelenoSymbionts];
        foreach (var people in game.Get<CivilizationsSO>().Civilizations.Where(people => people.Value != last))
            game.Get<CivilizationManager>().GetDataFromSave().Add(new CivilizationData { UID = people.Value.Name, CivilizationType = people.Key });
        game.Fire(ResourcesSignal.Add(UnmetPeoples.PriceOf(last)));
        game.Fire(new ExperienceSignal { Experience = 1_000_000 });
        Assert.Equal(opens ? planets + 1 : planets, orbits.Count);
        if (!opens) return;
        // Orbits count from 0, so with planets on 0 to 2 the new slot has number 3, which equals
        // the number of planets.
        Assert.Equal((true, planets), (orbits[^1].IsSlot, orbits[^1].Orbit));
        // If no errand is found, the default tuple has a null guest and the comparison fails with
        // a readable message instead of an exception.
        Assert.Equal((MissionTypeEnum.OwnPlanets, last), game.Get<GuestErrands>().Find() is { } next ? (next.Kind, next.Guest) : default);
        Assert.Equal(SpaceGoalEnum.FreeOrbit, game.Get<ErrandGoals>().FindStep(game.Get<GuestErrands>().Find()!.Value));
        Assert.Null(game.Get<PlanetSources>().Find(ResourceTypeEnum.Oxygen, 1000)); // It isn't offered for anything else.

        // Building with the slot's UID must fill that slot. The count stays the same, so neither a
        // second entry nor another free orbit appears.
        game.Fire(new CreatePlanetSignal { UID = orbits[^1].UID, StructureType = last.PlanetType });
        Assert.Equal(planets + 1, orbits.Count);
    }
}
