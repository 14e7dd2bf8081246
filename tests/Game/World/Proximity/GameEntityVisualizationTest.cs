/*
 * Checks how the registry looks up templates by data type and structure type, and that its seeds
 * repeat.
 */
namespace Quenvell.Tests;

public sealed class GameEntityVisualizationTest
{
    [Fact]
    public void The_first_template_of_a_kind_stays_and_a_missing_one_is_none()
    {
        var (first, second) = (new EntityTemplate(), new EntityTemplate());
        var registry = new GameEntityVisualizationAspect();
        registry.Add<StarData>(StructureTypeEnum.WhiteDwarf, first, 2.5f);
        // The second entry has the same key, so it must neither throw nor replace the 2.5.
        registry.Add<StarData>(StructureTypeEnum.WhiteDwarf, second, 4);

        Assert.Equal(new GameEntityVisualization(first, 2.5f), registry.GetVisualization<StarData>(StructureTypeEnum.WhiteDwarf));
        // The data type is part of the key: a star's template isn't found for a planet.
        Assert.Null(registry.GetVisualization<PlanetData>(StructureTypeEnum.WhiteDwarf).Prefab);
    }

    [Fact]
    public void Seeds_differ_but_are_the_same_in_every_run()
    {
        // A fresh registry for each call shows that the sequence starts over with the instance.
        static uint[] Seeds()
        {
            var registry = new GameEntityVisualizationAspect();
            return [registry.GetRandomSeed(), registry.GetRandomSeed(), registry.GetRandomSeed()];
        }

        Assert.Equal(3, Seeds().Distinct().Count());
        Assert.Equal(Seeds(), Seeds());
    }
}
