namespace Quenvell.Game;

/// <summary>Restores lost planets: a home for each people without a planet, and a free orbit for star remnants.</summary>
internal sealed class LostPlanets(
    PlanetManager planets, PlanetsSO kinds, CivilizationMediator civilizations, CivilizationConditions conditions, StarMediator stars, SignalBus signalBus)
{
    public void Restore()
    {
        foreach (var people in civilizations.GetDataFromSave())
        {
            if (planets.GetDataFromSave(people.UID) is null && stars.GetDataFromSave(people.ParentUID) is not null) planets.AddElementToSave(FindHome(people));
        }

        foreach (var star in stars.GetDataFromSave())
        {
            if (star.SupernovaRemnantType != StructureTypeEnum.None) signalBus.Fire(new CreateFirstPlanetSlotSignal { ParentUID = star.StarUID });
        }
    }

    /// <summary>Returns a planet of the type that meets most of the people's conditions.</summary>
    private PlanetData FindHome(CivilizationData people)
    {
        var kind = civilizations.GetCivilizationSettings().GetValueOrDefault(people.CivilizationType);
        var orbit = planets.GetDataFromSave().Count(planet => planet.ParentUID == people.ParentUID);
        var homes =
            from type in kinds.Planets
            from category in Enumerable.Range(0, type.Value.PlanetElementData.Count)
            select new PlanetData
            {
                UID = people.UID,
                ParentUID = people.ParentUID,
                StructureType = type.Key,
                CurrentPlanetState = PlanetStateEnum.Production,
                PlanetGroupType = type.Value.PlanetGroupType,
                Category = category,
                Orbit = orbit,
            };
        return homes.MaxBy(home => kind is null ? 0 : conditions.Find(kind, home).Count(static condition => condition.IsMet))!;
    }
}
