/*
 * Checks how daily tasks gain progress, pay, renew at midnight and appear in their window. Most
 * tests fire the signals that the game itself would send, then read the task through Task or claim
 * it through Claim. The constructor plays one second before a test begins. Tests that need another
 * story or configuration start a game of their own instead of using the shared one.
 */
namespace Quenvell.Tests;

public sealed class TaskTest : IDisposable
{
    private const int Hour = 3600;
    private const int Day = 24 * Hour;

    private readonly ShownInterface _interface = new();

    public TaskTest() => Game.Play(1);

    private PlayedGame Game => _interface.Game;

    private TaskManager Tasks => Game.Get<TaskManager>();

    public void Dispose() => _interface.Dispose();

    /// <summary>
    /// Each signal must move its own tasks and leave the neighbours alone. Only the negative amount
    /// counts as spending, so task 3 gets 120 while the 50 nucleons gained leave task 4 at 0. The
    /// 10.02 s are counted as 10 whole seconds by tasks 8 and 11.
    /// </summary>
    [Fact]
    public void Spending_unloading_time_and_building_count_for_their_tasks()
    {
        Game.Pay(ResourceTypeEnum.Quark, 500);
        Game.Fire(ResourcesSignal.Add(new() { [ResourceTypeEnum.Quark] = -120, [ResourceTypeEnum.Nucleon] = 50 }));
        Game.Fire(new PlayerStorageUnloadSignal { Resources = { [ResourceTypeEnum.Quark] = 30, [ResourceTypeEnum.Electron] = 5 } });
        Game.Fire(new TimeSpendDailyTaskSignal { Value = 10.02f });
        Game.Fire(new StructureCreationSignal { StructureType = StructureTypeEnum.ConveyorBelt });
        Assert.Equal((120, 0), (Task("3").CurrentValue, Task("4").CurrentValue));
        Assert.Equal((30, 0, 5), (Task("20").CurrentValue, Task("21").CurrentValue, Task("22").CurrentValue));
        Assert.Equal((1, 10, 10), (Task("7").CurrentValue, Task("8").CurrentValue, Task("11").CurrentValue));
        Assert.Equal((false, true), (Task("18").IsComplete, Task("19").IsComplete));
    }

    [Fact]
    public void A_task_is_paid_once_and_only_when_it_is_done()
    {
        var quarks = Game.Owned(ResourceTypeEnum.Quark);
        // Claiming too early must neither pay nor use up the claim, since the same task is still
        // paid below.
        Claim("18");
        Assert.Equal(quarks, Game.Owned(ResourceTypeEnum.Quark));
        Game.Fire(new StructureCreationSignal { StructureType = StructureTypeEnum.Graviton });
        Claim("18");
        Claim("18");
        // The way through a video must respect an earlier claim too, so the total stays at 10
        // quarks.
        Game.Fire(new DailyTaskAdsClaimSignal { Id = "18" });
        Assert.Equal(quarks + 10, Game.Owned(ResourceTypeEnum.Quark));
    }

    [Fact]
    public void A_task_in_levels_pays_what_it_shows_and_carries_over_what_was_too_much()
    {
        var quarks = Game.Owned(ResourceTypeEnum.Quark);
        Game.Fire(new PlayerStorageUnloadSignal { Resources = { [ResourceTypeEnum.Quark] = 750 } });
        // The values are what remains after each claim: the first level takes 200 of the 750 and
        // leaves 550, the second takes 500 and leaves 50.
        foreach (var value in (float[])[550, 50])
        {
            // Has to be read before the claim, which moves the task to the next level and with it
            // to another reward.
            var shown = Tasks.GetRewards(Task("20"))[ResourceTypeEnum.Quark];
            Claim("20");
            // The expected total grows along with the wallet. It starts from the amount before the
            // unload signal, which by itself adds nothing to the wallet.
            Assert.Equal(quarks += shown, Game.Owned(ResourceTypeEnum.Quark));
            Assert.Equal(value, Task("20").CurrentValue);
        }

        Assert.Equal((2, false), (Task("20").CurrentLevel, Task("20").IsComplete));
        Game.Fire(new PlayerStorageUnloadSignal { Resources = { [ResourceTypeEnum.Quark] = 100_000 } });
        Claim("20");
        Claim("20");
        Assert.True(Task("20").IsClaimed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_day_keeps_its_tasks_until_midnight_also_while_the_game_is_closed(bool isClosed)
    {
        var toMidnight = Game.Get<TimeProvider>().SecondsToMidnight();
        Game.Fire(new StructureCreationSignal { StructureType = StructureTypeEnum.Graviton });
        Claim("18");
        // Stops a minute before midnight, where the claim must still stand. The next step of 120 s
        // crosses midnight by about a minute, which is why nearly a whole day is left afterwards.
        Pass(toMidnight - 60);
        Assert.True(Task("18").IsClaimed);
        Pass(120);
        Assert.False(Task("18").IsClaimed);
        Assert.InRange(Tasks.GetTimeLeftToNewReward, Day - 120, Day);

        void Pass(int seconds)
        {
            // A restart moves the clock while the game is closed, LetPass while it runs. Both have
            // to renew the tasks.
            if (isClosed) Game.Restart(TimeSpan.FromSeconds(seconds));
            else Game.LetPass(TimeSpan.FromSeconds(seconds));
            Game.Play(1);
        }
    }

    [Fact]
    public void Nothing_counts_before_the_first_mission_is_done()
    {
        // Starts with the welcome tutorial finished but the first mission still open, unlike the
        // shared game, where tasks count at once.
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.WelcomeTutorial] }));
        game.Play(1);
        game.Fire(new TimeSpendDailyTaskSignal { Value = 10 });
        Assert.All(game.Get<TaskManager>().DailyTaskDataList, static task => Assert.Equal(0, task.CurrentValue));
        // Completing the mission is the only change between two equal signals, so it alone must
        // make the second one count.
        game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!.IsCompleted = true;
        game.Fire(new TimeSpendDailyTaskSignal { Value = 10 });
        Assert.Contains(game.Get<TaskManager>().DailyTaskDataList, static task => task.CurrentValue == 10);
    }

    /// <summary>Remote tasks may also use the game's internal name for a cosmic string.</summary>
    [Fact]
    public void A_string_counts_by_both_of_its_names()
    {
        using var game = new PlayedGame();
        File.WriteAllText(
            Path.Combine(game.Host.Folders.Settings, "remote-configuration.json"),
            """{"build_daily_task": {"Tasks": [{"Id": "1", "Target": "ConveyorBelt", "CompleteValue": 2}]}}""");
        game.Play(3);
        // A whole day always crosses midnight, so the tasks are renewed after the configuration
        // was written.
        game.LetPass(TimeSpan.FromDays(1));
        game.Play(1);
        game.Fire(new StructureCreationSignal { StructureType = StructureTypeEnum.ConveyorBelt });
        // Looks for the type instead of the id, and fails unless exactly one build task exists.
        var task = game.Get<TaskManager>().DailyTaskDataList.Single(static task => task.DailyTaskType == DailyTaskTypeEnum.Build);
        Assert.Equal((1, "Build Cosmic String: 1 / 2"), (task.CurrentValue, DailyTaskTexts.Description(task)));
    }

    [Fact]
    public void Tasks_that_can_be_claimed_come_first_and_the_others_keep_their_order()
    {
        // Gives task 22 progress without completing it, so that progress alone must not move a
        // task to the front.
        Game.Fire(new PlayerStorageUnloadSignal { Resources = { [ResourceTypeEnum.Electron] = 150 } });
        Game.Fire(new StructureCreationSignal { StructureType = StructureTypeEnum.ConveyorBelt });
        _interface.Open(WindowTypeEnum.DailyTasksWindow);
        var rows = _interface.Find<ScrollView>(WindowTypeEnum.DailyTasksWindow, "Tasks").Find<ItemList>("Rows").Rows.ToList();
        // Only task 19 can be claimed, so it leads and the rest must follow in the manager's own
        // order.
        Assert.Equal(
            ["Build Cosmic String: 1 / 1", .. Tasks.DailyTaskDataList.Where(static task => task.Id != "19").Select(DailyTaskTexts.Description)],
            rows.Select(static row => row.Find<Label>("Description").Text));
        _interface.Press(rows[0].Find<Button>("ClaimButton"));
        Assert.True(Task("19").IsClaimed);
    }

    [Fact]
    public void Tasks_that_lost_their_ids_in_a_damaged_save_can_still_be_claimed()
    {
        // Now all tasks share one id, so the id can't tell which of them was pressed.
        foreach (var task in Tasks.DailyTaskDataList) task.Id = "";
        Game.Do(Tasks.ReachAll);
        _interface.Open(WindowTypeEnum.DailyTasksWindow);
        var rows = _interface.Find<ScrollView>(WindowTypeEnum.DailyTasksWindow, "Tasks").Find<ItemList>("Rows").Rows;
        _interface.Press(rows.First().Find<Button>("ClaimButton"));
        // One press must raise exactly one task, although all are done and have the same id.
        Assert.Single(Tasks.DailyTaskDataList, static task => task.CurrentLevel > 0);
    }

    /// <summary>
    /// Throws if the id is missing or occurs twice, so it is of no use once the ids are erased.
    /// </summary>
    private DailyTaskData Task(string id) => Tasks.DailyTaskDataList.Single(task => task.Id == id);

    private void Claim(string id) => Game.Fire(new DailyTaskClaimSignal { Id = id });
}
