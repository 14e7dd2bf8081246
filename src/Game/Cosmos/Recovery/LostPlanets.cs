namespace Quenvell.Game;

/// <summary>Whoever lives somewhere needs a planet, and what is left of a star needs a free place for the next one.</summary>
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

    /// <summary>The kind of planet that it likes best.</summary>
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
