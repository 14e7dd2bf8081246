/*
 * Checks achievements and leaderboards, first with the services that the game binds itself, then
 * with LateServices, which refuses the sign-in until told otherwise. The first test restarts the
 * game twice, once with its saves and once without, to tell which data outlives the saves. The
 * local functions look up the achievements panel and claim a quest through the signal.
 */
namespace Quenvell.Tests;

public sealed class GameServicesTest
{
    [Fact]
    public void Claimed_quests_stay_on_this_machine_and_the_best_scores_in_the_game()
    {
        using var shown = new ShownInterface(BegunStory.Nothing);
        Claim(QuestTypeEnum.quest_healing);
        shown.Open(WindowTypeEnum.GameSettingsWindow);
        shown.Press(shown.Find<Button>(WindowTypeEnum.GameSettingsWindow, "OpenAchievementsButton"));
        Assert.NotNull(Achievements());
        shown.Type(Key.Escape);
        Assert.Null(Achievements());
        // The lowest score comes first, so the ranking has to sort, and 1200 comes twice, so equal
        // scores must keep a row each.
        foreach (var points in (int[])[30, 1200, 1200])
            shown.Signal(new AddPointsToLeaderboardSignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard, Points = points });

        shown.Restart();
        shown.Signal(new ShowLeaderboardsUISignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard });
        var ranking = shown.Find<SceneObject>(WindowTypeEnum.MemoryGameRankingWindow, "Rows");
        Assert.Equal(
            ["1: 1200", "2: 1200", "3: 30"],
            ranking.Children.Select(static row => $"{row.Find<Label>("PositionText").Text}: {row.Find<Label>("PointsText").Text}"));

        // The deletion runs after the old session is disposed and before the new one is created.
        // The old one can't write the files again, and the new one starts without them, while the
        // achievement must still be there.
        shown.Game.Restart(meanwhile: () =>
        {
            foreach (var file in Directory.GetFiles(shown.Game.Host.Folders.Saves, "*.dat*")) File.Delete(file);
        });
        shown.Game.Load(SceneTypeEnum.UI);
        shown.Signal(new ShowAchievementsSignal());
        // A cell with text in its Day label yields its position counted from 1, others yield 0 and
        // are dropped. Only the fifth cell, for the one claimed quest, may remain.
        Assert.Equal(
            [5], Achievements()!.Find("List")!.Children.Select(static (cell, i) => cell.Find<Label>("Day").Text.Length > 0 ? i + 1 : 0)
                .Where(static quest => quest > 0));
        // The layout gets 20 ticks to settle on the smaller screen before it is checked.
        shown.Game.Host.Stage.Screen = new Vector2(800, 450);
        shown.Game.Tick(20);
        Assert.Empty(CanvasCheck.Find((Widget)Achievements()!));
        shown.Press(Achievements()!.Find<Button>("CloseButton"));
        Assert.Null(Achievements());

        // Looks the panel up anew on each call, since it comes and goes and a restart replaces the
        // whole tree.
        SceneObject? Achievements() => shown.Game.Get<Scenes>().Root.Find("Achievements");

        void Claim(QuestTypeEnum type)
        {
            var quest = shown.Game.Get<QuestMediator>().GetQuestByType(type)!;
            quest.Completed = true;
            shown.Signal(new QuestClaimedSignal { QuestData = quest });
        }
    }

    [Fact]
    public void Signing_in_late_brings_the_achievements_of_before()
    {
        var services = new LateServices();
        using var game = new PlayedGame(new TestBindings(bind => bind.Given<IGameServices>(services)));
        // While signed out, the points leave no entry in the leaderboard and nothing is reported.
        game.Fire(new AddPointsToLeaderboardSignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard, Points = 5 });
        Assert.Empty(services.Reported);
        Assert.Empty(game.Get<LeaderboardMediator>().GetLeaderboard());
        services.IsSignedIn = true;
        game.Fire(new ManualAccountAuthenticationSignal());
        // The second sign-in must not report the achievements again.
        game.Fire(new ManualAccountAuthenticationSignal());
        // Nothing in this test earns an achievement, so all of them stem from the beginning that
        // PlayedGame uses by default. Skip leaves out the name with the lowest enum value.
        Assert.Equal(Enum.GetNames<AchievementsTypeEnum>().Skip(1), services.Reported);
    }

    private sealed class LateServices : IGameServices
    {
        public bool IsSignedIn { get; set; }

        public List<string> Reported { get; } = [];

        public Task<bool> SignIn(bool asks) => Task.FromResult(IsSignedIn);

        public void UnlockAchievement(AchievementsTypeEnum achievement) => Reported.Add($"{achievement}");

        public void ShowAchievements() => Reported.Add("achievements");
    }
}
