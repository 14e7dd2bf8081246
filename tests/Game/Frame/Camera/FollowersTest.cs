namespace Quenvell.Tests;

public sealed class FollowersTest : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly SceneObject _scene;

    public FollowersTest() => _scene = _game.Make<SceneObject>("Tests/Frame/Camera/Followers.xml");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_follower_glides_to_its_target_and_turns_with_it()
    {
        var (post, lantern) = (_scene.Find("Post")!, _scene.Find("Lantern")!);
        _game.Tick();
        Assert.Equal(10 / 3f, lantern.Position.X, 0.01f);
        Assert.Equal(1, Quaternion.Dot(post.Rotation, lantern.Rotation), 1e-4f);

        _game.Play(0.5);
        Assert.Equal(10, lantern.Position.X, 0.01f);
    }

    [Theory]
    [InlineData(50, 1)]
    [InlineData(90, 80)]
    [InlineData(100, 100)]
    public void A_sign_stands_on_the_side_of_a_nearby_player(float player, float sign)
    {
        _game.Get<World>().Create(new PlayerCharacterComponentData(), new Transform(new Vector3(player, 5, 0)));
        _game.Get<CameraComponentData>().CameraCenterPosition = new Vector3(player, 0, 0) - PlayerCharacterMovementSystem.FromCameraCenter;
        _game.Tick();

        Assert.Equal(sign, _scene.Find("Sign")!.Position.X, 3f);
    }
}
