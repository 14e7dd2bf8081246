namespace Corvamere.Engine.Tests;

public sealed class LoweringTest
{
    private static readonly Vector3 From = new(4, 10, 0), To = new(6, 10, 2);

    /// <summary>The ground sinks by the X coordinate.</summary>
    private readonly CameraView _view = new Camera { Sinking = static place => place.X }.View;

    [Fact]
    public void Each_end_of_a_thing_hangs_as_low_as_the_ground_below_it()
    {
        var solid = Lower(Lowering.Solid, Instance.Model(Matrix4x4.CreateRotationZ(1) * Matrix4x4.CreateTranslation(From)));
        var strand = Lower(Lowering.Strand, Instance.Strand(From, To, 1, default, default));
        var ribbon = Lower(Lowering.Ends, new Instance(new Vector4(From, 1), new Vector4(To, 1), default, default));

        var (low, lower) = (From with { Y = 6 }, To with { Y = 4 });
        Assert.Equal(low, new Vector3(solid.A.W, solid.B.W, solid.C.W));
        Assert.Equal((low, lower), (strand.A.AsVector3(), (strand.A + strand.D).AsVector3()));
        Assert.Equal((low, lower), (ribbon.A.AsVector3(), ribbon.B.AsVector3()));
        Assert.Equal(low, Lower(Lowering.Point, Instance.Sprite(From, 1, default)).A.AsVector3());
        Assert.Equal(low, Lower(Lowering.Mark, Instance.Mark(From, 1, default)).A.AsVector3());
    }

    [Fact]
    public void A_cloth_is_not_lowered_because_its_shader_does_that()
    {
        Instance[] mark = [Instance.Mark(From, 20, default)];
        Assert.False(Lowering.Mark.Lower(mark, Mesh.Cloth(20), _view));
        Assert.Equal(From, mark[0].A.AsVector3());
    }

    private Instance Lower(Lowering lowering, Instance thing)
    {
        Instance[] things = [thing];
        Assert.True(lowering.Lower(things, Mesh.Quad, _view));
        return things[0];
    }
}
