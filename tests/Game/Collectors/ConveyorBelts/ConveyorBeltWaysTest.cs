namespace Quenvell.Tests;

public sealed class ConveyorBeltWaysTest
{
    private const int Gravitons = 40;

    [Theory]
    [InlineData(LayerTypeEnum.QGP)]
    [InlineData(LayerTypeEnum.Atom)]
    public void Strings_join_on_their_way_home_and_lead_past_buildings(LayerTypeEnum layer)
    {
        using var game = new PlayedGame();
        game.OpenWorld();
        game.Show(layer);
        var ways = game.Get<ConveyorBeltWays>();
        var buildings = game.Get<StructureSitesSO>().Sites.Values.Where(site => site.LayerType == layer).ToList();
        var strings = PlacesOfGravitons(buildings).Select(place => ways.FindHome(place, layer)).ToList();
        foreach (var one in strings) one.Sway(time: 9);

        foreach (var one in strings)
        {
            Assert.Equal(new Vector3(0, -2, 0), one.Way.Position(1));
            foreach (var building in buildings)
                Assert.True(Enumerable.Range(0, 300).Min(part => Vector3.Distance(one.Way.Position(part / 300f).Flat(), building.Position)) > building.Radius);
        }

        Assert.InRange(strings.Select(static one => one.Way.Points[^2].Position).Distinct().Count(), 3, 8);
    }

    private static IEnumerable<Vector3> PlacesOfGravitons(List<StructureSiteSO> buildings)
    {
        for (var i = 0; i < Gravitons; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var place = new Vector3(sin, 0, cos) * (70 + i * 6);
            if (buildings.TrueForAll(building => Vector3.Distance(building.Position, place) > building.Radius + 30)) yield return place;
        }
    }
}
