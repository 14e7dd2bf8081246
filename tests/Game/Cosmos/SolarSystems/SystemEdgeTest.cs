/*
 * Holds the stick forward at the edge of a solar system and measures where the camera ends up
 * relative to the star. With a black hole in the sector the player comes out over the sector; in
 * the other test they are held at the edge and told why. Both need the BorderTouch scene object
 * made before the steering starts, and both give the stick input anew before each tick.
 */
namespace Quenvell.Tests;

public sealed class SystemEdgeTest
{
    [Fact]
    public void A_player_who_flies_on_at_the_edge_of_a_solar_system_comes_out_on_the_same_side_of_its_star()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var sector = game.Get<SpaceMediator>().GetCurrentGalaxySector()!;
        game.Fire(new StructureCreationSignal { UID = "hole", ParentUID = sector, StructureType = StructureTypeEnum.BlackHole, IsBuilt = true });
        game.Make<SceneObject>("PlayableArea/BorderTouch.xml");
        var star = game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!;
        var camera = game.Get<CameraModel>();
        // Stops as soon as the player is over the sector, or after ten seconds at the latest. The
        // assertion below tells the two apart.
        for (var tick = 0; tick < 10 * GameTime.TicksPerSecond && !game.Get<SpaceMediator>().IsOverSector; tick++)
        {
            game.Do(() => camera.InvokeJoystickMovePerformed(new Vector2(0, CameraModel.FullStick)));
            game.Tick();
        }

        game.Do(camera.InvokeJoystickCanceled);
        game.Play(3);
        Assert.True(game.Get<SpaceMediator>().IsOverSector);
        var way = (game.Get<CameraComponentData>().CameraCenterPosition - star.StarPosition).Flat();
        // For directions of length one, a product above 0.9 means less than about 26 degrees away
        // from straight ahead, the way the player was flying.
        Assert.True(Vector3.Dot(way.Direction(), CameraGround.Ahead) > 0.9f, $"{way}");
    }

    [Fact]
    public void The_player_cannot_fly_out_of_a_solar_system_and_is_told_why_but_is_free_again_over_the_sector()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var star = game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!;
        var reasons = new List<string>();
        game.Make<SceneObject>("PlayableArea/BorderTouch.xml");
        // Subscribed before the steering, so that the first note is caught.
        game.Get<SignalBus>().Subscribe<NoteSignal>(signal => reasons.Add(signal.Text));
        Assert.InRange(SteerAway(), 0.95f, 1);
        // Six seconds of pushing against the edge bring one note, not one per tick.
        Assert.Single(reasons);

        game.Fire(new BackToGalaxyViewSignal());
        game.Play(3);
        // The same six seconds of steering now lead to at least twice the radius, where before
        // they ended between 0.95 and 1.
        Assert.InRange(SteerAway(), 2, float.PositiveInfinity);

        // Returns how far the player gets, in radii of the system.
        float SteerAway()
        {
            for (var tick = 0; tick < 6 * GameTime.TicksPerSecond; tick++)
            {
                game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(0, CameraModel.FullStick)));
                game.Tick();
            }

            var way = game.Get<CameraComponentData>().CameraCenterPosition - star.StarPosition;
            // Dividing by the radius of this star's system keeps the limits above valid for a
            // system of any size.
            return way.Flat().Length() / game.Get<SystemEdge>().RadiusOf(star);
        }
    }
}
