namespace Quenvell.Tests;

/// <summary>The ground hangs down under the singularity and the gravitons near the player.</summary>
public sealed class GravityWellTest : IDisposable
{
    private readonly BuiltGravitons _built = new();

    private ShaderValues Values => _built.Game.Get<Stage>().Values;

    private int Count => BitConverter.SingleToInt32Bits(Values.Get("_GravityWellPointsCount").X);

    public void Dispose() => _built.Dispose();

    [Fact]
    public void Of_a_layer_those_that_are_seen_hang_and_of_too_many_the_nearest()
    {
        _built.Flight.FlyTo(default);
        Assert.Equal((1, new Vector4(0, 0, 35, 30)), (Count, Values.Get("_GravityWellPoints")));

        for (var i = 0; i < 40; i++) _built.Build(new Vector3(20 + i, 0, 20 + i), "field" + i);
        Assert.Equal((32, new Vector4(0, 0, 35, 30)), (Count, Values.Get("_GravityWellPoints")));

        _built.Flight.FlyTo(new Vector3(0, 0, -900));
        Assert.Equal(0, Count);
    }
}
