/*
 * Plays short moments at a place in space and measures the camera's distance and middle before,
 * during and after them. Show opens a moment, Turn moves the wheel, and Play lets the camera
 * travel, so each reading needs playing time before it.
 */
namespace Quenvell.Tests;

/// <summary>Players who have moved the camera far away still see great moments well, and find their own view again.</summary>
public sealed class MomentViewTest : IDisposable
{
    private readonly PlayerInSpace _player = new();
    private readonly Vector3 _place = new(400, 0, 400);

    private PlayedGame Game => _player.Game;

    private float Distance => Game.Get<CameraManager>().PresentDistance;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_camera_comes_to_a_small_moment_and_goes_back_but_not_for_the_next_one()
    {
        var own = MoveAway();
        Show(_place);
        Game.Play(2);
        Assert.InRange(Distance, 1, own / 2);
        var middle = Game.Get<Stage>().Main!.View.FindMiddle()!.Value;
        Assert.InRange(Vector3.Distance(middle, _place), 0, 1);
        // Six seconds after the opening, the moment must be over and the player's own distance
        // restored.
        Game.Play(4);
        Assert.Equal(own, Distance, 1f);

        Show(-_place);
        Game.Play(2);
        Assert.Equal(own, Distance, 1f);
    }

    [Fact]
    public void After_a_wide_moment_a_player_who_looks_from_nearby_finds_their_own_view_again()
    {
        Turn(2);
        Game.Play(1);
        var own = Distance;

        Show(_place, MomentView.Wide);
        Game.Play(2);
        // The wide moment backs away from a near view, where the small one came closer.
        Assert.InRange(Distance, own * 2, own * 4);

        Game.Play(4);
        Assert.Equal(own, Distance, 1f);
    }

    [Fact]
    public void A_player_who_turns_the_wheel_goes_on_from_their_own_distance()
    {
        var own = MoveAway();
        Show(_place);
        Game.Play(2);
        Turn(-1);
        Game.Play(2);
        // One notch outwards must count from the remembered distance. Counted from the moment's
        // close view, which is at most half of it, the result would fall short.
        Assert.InRange(Distance, own * 1.1f, own * 1.4f);
    }

    [Fact]
    public void A_player_who_enters_a_solar_system_during_a_moment_sees_that_system_at_once()
    {
        var star = _player.BuildStar(place: _place);
        MoveAway();
        // This moment lies about 2260 from the star, so a camera still held by it would miss the
        // 600 allowed below.
        Show(-_place * 3);
        Game.Play(2);

        _player.Enter(star);
        while (_player.View != SpaceViewTypeEnum.SolarSystem) Game.Tick();
        Game.Tick();
        Assert.InRange(Vector3.Distance(Game.Get<Stage>().Main!.View.FindMiddle()!.Value, _place), 0, 600);
    }

    private float MoveAway()
    {
        for (var i = 0; i < 5; i++) Turn(-1);
        Game.Play(1);
        return Distance;
    }

    private void Show(Vector3 place, float best = 0.8f) =>
        Game.Do(() => Game.Get<MomentView>().Open(() => place, after: 0, isSmall: true, best));

    private void Turn(int notches) => Game.Do(() => Game.Get<CameraModel>().InvokeScrollZoomPerformed(notches));
}
