/*
 * Steers a CasualPlayer from the title through three milestones in order, each with its own tick
 * budget that starts when the one before is reached.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class FirstMinutesTest
{
    [Fact]
    public void A_relaxed_player_soon_unloads_buys_and_reaches_a_level()
    {
        using var game = PlayedGame.FromTitle();
        game.Host.TicksEachPicture = 60;
        var player = new CasualPlayer(1);
        PlayUntil(() => game.Owned(Quark) > 0, seconds: 30);
        PlayUntil(() => Enum.GetValues<UpgradeTypeEnum>().Any(upgrade => game.Get<UpgradesManager>().GetUpgradeLevel(upgrade) > 0), seconds: 90);
        PlayUntil(() => game.Get<ExperienceManager>().CurrentPlayerLevel > 0, seconds: 60);

        void PlayUntil(Func<bool> reached, int seconds) => game.PlayUntil(
            () =>
            {
                // PlayUntil asks this condition before each tick, so the stick is set anew for
                // every tick.
                game.Steer(player);
                return reached();
            },
            seconds * GameTime.TicksPerSecond);
    }
}
