namespace Quenvell.Tests;

public sealed class ConveyorBeltSplineTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(14)]
    [InlineData(-20)]
    [InlineData(60)]
    public void A_string_leads_past_buildings(float aside)
    {
        var configuration = new ConveyorBeltGeneratorConfiguration
        {
            DistanceBetweenPoints = 12, PositionOffsetRange = new Vector3(14, 4, 3), Curvyness = 2.5f, EndTangentsSmoothingEndDistance = 35,
            LassoPointCount = 14, LassoCircleAngle = 300,
        };
        var way = ConveyorBeltSplineGeneratorUtils.CreateSpline(new Vector3(190, 0, 0), new Vector3(0, -2, 0), 20, 0, configuration);
        var building = new Vector3(90, 0, aside);
        ConveyorBeltSplineGeneratorUtils.GoAround(way, building, 22);

        var spline = new Spline(way);
        var nearest = Enumerable.Range(0, 400).Min(part => Vector3.Distance(spline.Position(part / 400f).Flat(), building));
        Assert.InRange(nearest, 20, 75);
        Assert.Equal((new Vector3(0, -2, 0), 190), (way[^1].Position, MathF.Round(way[0].Position.X)));
    }
}
