/*
 * Checks how experience turns into levels: carry-over, the highest level, a changed table and the
 * table that the game ships. Experience arrives as signals, and the results are read from the
 * signals sent in answer and from ExperienceManager. A requirement is what it takes to leave the
 * level that is its key.
 */
namespace Quenvell.Tests;

public sealed class ExperienceManagerTest
{
    private static readonly TestBindings FourLevels = new(bind => bind.Given(new LevelProgressSO
    {
        LevelRequirements = new() { [0] = 100, [1] = 200, [2] = 400, [3] = 800 },
    }));

    /// <summary>
    /// Of 30 + 500 = 530, level 0 takes 100 and level 1 takes 200. The 230 left are 230 / 400 =
    /// 0.575 of level 2, also after the restart.
    /// </summary>
    [Fact]
    public void Experience_carries_over_from_level_to_level()
    {
        using var game = new PlayedGame(FourLevels);
        var (levels, popups) = (game.Listen<LevelUpSignal>(), game.Listen<PopupInformationSignal>());
        game.Fire(new ExperienceSignal { Experience = 30 });
        var earned = new ExperienceSignal { Experience = 500 };
        game.Fire(earned);
        Assert.Equal([1, 2], levels.Select(signal => signal.CurrentLevel));
        Assert.Equal([PopupWindowTypeEnum.LevelUp1, PopupWindowTypeEnum.LevelUp2], popups.Select(signal => signal.PopupWindowType));
        // The signal is shared by its listeners, so working through the levels must not use up its
        // amount.
        Assert.Equal(500, earned.Experience);

        game.Restart();
        Assert.Equal((2, 0.575f), (game.Get<ExperienceManager>().CurrentPlayerLevel, game.Get<ExperienceManager>().ExperienceRatio));
    }

    [Fact]
    public void The_highest_level_is_the_end()
    {
        using var game = new PlayedGame(FourLevels);
        var (levels, bar) = (game.Listen<LevelUpSignal>(), game.Listen<UpdateLevelProgressViewsSignal>());
        game.Fire(new ExperienceSignal { Experience = int.MaxValue });
        game.Fire(new ExperienceSignal { Experience = 1 });
        // Level 3 is the last key, so there are three level-ups. The bar is updated once and then
        // stays empty, as the second gain sends nothing.
        Assert.Equal((3, 0), (levels.Count, bar.Single().Ratio));
        Assert.True(game.Get<ExperienceManager>().IsMaxLevel);
    }

    [Fact]
    public void Excess_experience_reaches_the_next_level_with_the_next_gain()
    {
        var levels = new LevelProgressSO { LevelRequirements = new() { [0] = 100, [1] = 200, [2] = 400 } };
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(levels)));
        game.Fire(new ExperienceSignal { Experience = 90 });
        // The saved 90 now exceed the requirement. The ratio is capped at 1 and the level waits
        // for the next gain: 90 + 10 - 50 = 50, which is 50 / 200 = 0.25 of level 1.
        levels.LevelRequirements[0] = 50;
        game.Restart();
        var experience = game.Get<ExperienceManager>();
        Assert.Equal((0, 1), (experience.CurrentPlayerLevel, experience.ExperienceRatio));
        game.Fire(new ExperienceSignal { Experience = 10 });
        Assert.Equal((1, 0.25f), (experience.CurrentPlayerLevel, experience.ExperienceRatio));
    }

    [Fact]
    public void Each_level_takes_more_than_the_one_before()
    {
        using var game = new PlayedGame();
        var requirements = game.Get<LevelProgressSO>().LevelRequirements;
        // Levels must run from 0 without a gap, with one entry more than the level pass has
        // elements.
        Assert.Equal(Enumerable.Range(0, game.Get<LevelPassSO>().LevelPassSOElement.Count + 1), requirements.Keys);
        // Sorting and removing duplicates changes nothing only if the values strictly increase.
        Assert.Equal(requirements.Values.Order().Distinct(), requirements.Values);
    }
}
