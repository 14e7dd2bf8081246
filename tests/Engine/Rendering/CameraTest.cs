namespace Corvamere.Engine.Tests;

public sealed class CameraTest
{
    private readonly Camera _camera = new();
    private readonly CameraRig _rig;

    public CameraTest()
    {
        _rig = new CameraRig(_camera) { Target = new Vector3(30, 0, 40) };
        _rig.Jump();
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(10, 10, 0, 1)]
    [InlineData(10, -10, 1, 0)]
    public void Up_and_right_on_the_stick_are_up_and_right_on_the_screen(float x, float z, int right, int up)
    {
        var offset = _camera.View.ToScreen(_rig.Centre + new Vector3(x, 0, z)) - new Vector2(800, 450);
        Assert.Equal((right, -up), (Sign(offset.X), Sign(offset.Y)));

        static int Sign(float value) => MathF.Abs(value) < 0.1f ? 0 : MathF.Sign(value);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(300)]
    public void Screen_and_world_points_lead_back_to_each_other(float flatHeight)
    {
        _camera.FlatHeight = flatHeight;
        var view = _camera.View;
        var point = new Vector3(12, 3, 70);
        var screen = view.ToScreen(point);

        Assert.True(Vector3.Distance(point, view.ToWorld(screen, view.Depth(point))) < 0.01f);
        Assert.True(Vector3.Distance(point, view.Ray(screen).AtHeight(3)!.Value) < 0.01f);

        var clip = Vector4.Transform(new Vector4(point, 1), view.Matrix);
        Assert.True(Vector2.Distance(screen, new Vector2(clip.X / clip.W + 1, 1 - clip.Y / clip.W) / 2 * view.Screen) < 0.1f);
    }

    [Fact]
    public void Things_in_the_foreground_keep_their_place_on_the_screen_and_cover_nearer_things()
    {
        var view = _camera.View;
        var pilot = _rig.Centre + new Vector3(5, 7, 9);
        var wall = Vector3.Lerp(pilot, view.Position, 0.2f);
        var usual = Project(pilot, view.FromEye);
        var foremost = Project(pilot, view.Foremost);
        var before = Project(wall, view.FromEye);

        Assert.True(Vector2.Distance(new Vector2(usual.X, usual.Y), new Vector2(foremost.X, foremost.Y)) < 1e-4f);
        Assert.True(foremost.Z < before.Z && before.Z < usual.Z);

        Vector3 Project(Vector3 place, Matrix4x4 matrix)
        {
            var clip = Vector4.Transform(new Vector4(place - view.Position, 1), matrix);
            return new Vector3(clip.X, clip.Y, clip.Z) / clip.W;
        }
    }

    [Fact]
    public void The_camera_covers_half_of_the_way_in_each_half_life()
    {
        _rig.Target += new Vector3(8, 0, 0);
        _rig.Tick(_rig.HalfLife);
        Assert.Equal(34, _rig.Centre.X, 3);
    }
}
