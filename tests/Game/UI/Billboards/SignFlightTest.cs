/*
 * Flies the player near a gravity field, finds the world canvas that is the sign of this field and
 * presses it. The press must hold storage for the flight and end it at the field.
 */
namespace Quenvell.Tests;

public sealed class SignFlightTest
{
    [Fact]
    public void A_press_on_the_sign_of_a_field_takes_the_player_there_with_room_for_what_it_holds()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Make<SceneObject>("HotSpots/Fields.xml");
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        world.FlyTo(field.Place + new Vector3(32, 0, -32));
        game.Play(0.5);
        // Canvases without a FieldDiegetic give null, which never equals the field, so Single
        // fails unless exactly one sign belongs to it.
        var sign = game.Get<Canvases>().Shown.Select(static canvas => canvas.Get<FieldDiegetic>()).Single(label => label?.HotSpot == field)!;
        game.Press(sign.Object.GetInChildren<SignFlight>()!.Widget);
        Assert.True(game.Get<PlayerHolds>().IsHeld(PlayerHoldEnum.Storage));
        game.Play(2);
        Assert.False(game.Get<PlayerHolds>().IsHeld(PlayerHoldEnum.Storage));
        // The player was sent 32 units off on two axes, about 45 in all, so a distance under 5
        // shows a real flight.
        Assert.InRange(Vector3.Distance(game.Get<PlayerManager>().GetPlayerPosition()!.Value.Flat(), field.Place), 0, 5);
    }
}
