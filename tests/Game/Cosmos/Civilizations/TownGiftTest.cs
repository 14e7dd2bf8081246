/*
 * Checks that the gift box over a town takes the first click and lets the next one through to the
 * planet. The test settles a town, grants the wish that makes it grow, and then sends two equal
 * rays from the camera through the box while it listens to both signals.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class TownGiftTest
{
    [Fact]
    public void A_press_on_the_box_over_a_town_shows_what_was_in_it_and_the_next_press_goes_to_the_planet()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var planet = player.Settle();
        game.Play(6); // The people celebrate that they have settled.
        game.Pay(Iron, 3_000);
        game.Do(() => game.Get<TownWishes>().Grant(planet.UID, 1));
        game.Play(1);
        // Listening starts after the celebration and the grant, so the lists hold just what the
        // clicks cause.
        var (gifts, visits) = (game.Listen<UIFXPlayRewardSignal>(), game.Listen<PlanetClickSignal>());
        Click();
        Assert.Equal((1, 0), (gifts.Count(static gift => gift.Resources.Contains(Carbon13)), visits.Count));
        Click();
        Assert.Equal((1, 1), (gifts.Count, visits.Count));
        Assert.Equal(100, game.Owned(Carbon13));

        // Works out where the box is now from the planet's place, its radius enlarged by camera
        // distance, and the age of the feast. This is done anew for each click because these
        // values can change between ticks.
        void Click()
        {
            var radius = 0f;
            foreach (var body in game.Get<World>().Query<PlanetComponentData>().Each<PlanetComponentData>())
                if (body.Planet == planet) radius = body.PlanetRadius;
            var seconds = game.Get<Celebrations>().Feast.SecondsAt(planet.UID)!.Value;
            var camera = game.Get<Stage>().Main!.View.Position;
            var place = player.PlaceOf(planet.UID);
            var box = TownGiftPainter.Find(place, radius * PlanetsView.EnlargementAt(Vector3.Distance(camera, place)), seconds).Place;
            game.Do(() => game.Get<InputAdapter>().SelectObject(new Ray(camera, Vector3.Normalize(box - camera))));
            game.Tick(5);
        }
    }
}
