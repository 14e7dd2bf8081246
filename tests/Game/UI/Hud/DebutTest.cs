/*
 * Puts a graviton into the field nearest to the centre and checks that billboards wait while it is
 * shown, and that a player who is flying on isn't held back.
 */
namespace Quenvell.Tests;

public sealed class DebutTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_graviton_is_seen_beside_the_player_unless_they_fly_on(bool fliesOn)
    {
        using var game = PlayedGame.FromTitle();
        var field = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).MinBy(static field => field.WorldPosition.Length())!;
        // The player isn't in the middle of the camera's picture, so this offset is taken off to
        // put them at the field and not the camera.
        game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(field.Place - PlayerCharacterMovementSystem.FromCameraCenter.Flat(), 1));
        game.Play(2);
        if (fliesOn) game.Do(() => game.Get<CameraModel>().InvokeFly(field.Place + new Vector3(200, 0, 0)));
        game.Play(0.2);
        game.PutGraviton(field);
        game.Play(1);
        Assert.True(game.Get<PlayerHolds>().IsHeld(PlayerHoldEnum.Billboards));
        Assert.False(game.Get<Limelight>().IsFree);
        var distance = Vector3.Distance(game.Get<PlayerManager>().GetPlayerPosition()!.Value.Flat(), field.Place.Flat());
        // The ranges don't overlap: a player who stays ends 12 to 20 units from the field, one who
        // flies on at least 30.
        Assert.InRange(distance, fliesOn ? 30 : 12, fliesOn ? 250 : 20);
        game.Play(2);
        Assert.False(game.Get<PlayerHolds>().IsHeld(PlayerHoldEnum.Billboards));
    }
}
