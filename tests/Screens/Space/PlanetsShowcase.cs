namespace Quenvell.Screens;

/// <summary>The star is in front of the lower left corner of the picture, so that most of the day sides are visible.</summary>
internal sealed class PlanetsShowcase(Stage stage, SpaceScenery space) : IInitializable, IDrawSource
{
    private const int Columns = 4;
    private const float Radius = 34;

    public void Initialize() => stage.ShowRows(this);

    public void Draw(Frame frame)
    {
        space.Sky.Draw(frame, 0.55f);
        var light = space.Stars.LightOf(StructureTypeEnum.WhiteDwarf);
        for (var type = StructureTypeEnum.PlanetGas1; type <= StructureTypeEnum.PlanetIce1; type++)
        {
            var (row, column) = Math.DivRem(type - StructureTypeEnum.PlanetGas1, Columns);
            var place = Ground.At((column - 1.5f) * 150, 165 - row * 150);
            space.Planets.Draw(frame, new DrawnPlanet(type, place, Radius), place + Ground.At(-300, -300), light);
        }
    }
}
