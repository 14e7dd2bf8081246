using System.Globalization;

namespace Quenvell.Tests;

public sealed class MemoryGameRunTest
{
    [Fact]
    public void The_right_way_leads_on_and_a_mistake_ends_the_run_and_returns_to_the_unchanged_game()
    {
        using var run = new MemoryRun();
        var game = run.Game;
        var before = Around(game);
        run.Begin();
        Assert.Equal((2, 4, true), (run.Memory.Tickets, run.Model.Sequence.Count, game.Host.Stage.Main!.IsAlone));
        Assert.NotEqual(before, Around(game));

        var bonuses = new List<string>();
        game.Get<SignalBus>().Subscribe<MemoryGameSpawnPointSignal>(signal => bonuses.Add(signal.Text));
        run.Walk();
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        Assert.Equal(1, run.Model.Level);
        Assert.InRange(run.Model.Points, 15.1f, 15.6f); // 4 cells, 1 for the path, 3 for a short look and 8 for quick taps
        Assert.Equal(run.Model.Points - 5, bonuses.Sum(static text => float.Parse(text["Bonus points +".Length..], CultureInfo.InvariantCulture)), 0.02f);
        Assert.Equal(6, run.Model.RewardsCollected[ResourceTypeEnum.Electron]);
        Assert.Equal((int)run.Model.Points, run.Memory.BestScore); // A player who reads about a record may leave at once.

        run.Walk();
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        run.Click(run.Model.Cells.First(static cell => cell is { CellType: CellTypeEnum.Incorrect }));
        run.WaitFor(MemoryGameStateEnum.Revive);
        game.Play(0.5);
        Assert.True(run.IsOpen(WindowTypeEnum.MemoryGameReviveWindow));
        game.Play(10);
        Assert.True(run.IsOpen(WindowTypeEnum.MemoryGameSummaryWindow));
        Assert.Equal(((int)run.Model.Points, 2), (run.Memory.BestScore, run.Memory.BestLevel));
        Assert.Equal(2, game.Get<LeaderboardMediator>().GetLeaderboard().Count); // This run and the one before.

        game.Fire<CloseAllWindowsSignal>(new());
        game.Play(1);
        Assert.False(game.IsLoaded(SceneTypeEnum.MemoryGame));
        Assert.Equal(before, Around(game));
    }

    [Fact]
    public void In_the_first_run_the_time_begins_with_the_first_tile_and_the_steps_count_from_one()
    {
        using var run = new MemoryRun();
        run.Begin(isFirst: true);
        Assert.False(ShowsTime(run));
        run.Game.Play(30);
        Assert.Equal(MemoryGameStateEnum.PreparationTime, run.State);
        Assert.Equal(["1", "2", "3", "4"], run.Model.Sequence.Select(static cell => cell.Text));
        run.Click(run.Model.Sequence[0]);
        Assert.Equal((MemoryGameStateEnum.ClickingTime, 0), (run.State, run.Model.Points)); // There is no bonus after half a minute.
        Assert.True(ShowsTime(run));
        run.WaitFor(MemoryGameStateEnum.Loss);
    }

    [Fact]
    public void A_player_who_still_learns_can_make_no_mistake_before_the_time_begins()
    {
        using var run = new MemoryRun();
        run.Begin(isFirst: true);
        run.Click(run.Model.Sequence[1]);
        Assert.Equal(MemoryGameStateEnum.PreparationTime, run.State);
        run.Click(run.Model.Sequence[0]);
        run.Click(run.Model.Sequence[2]);
        Assert.Equal(MemoryGameStateEnum.Death, run.State);
    }

    [Fact]
    public void The_first_run_waits_for_two_ways_and_then_teaches_to_hurry()
    {
        using var run = new MemoryRun();
        run.Begin(isFirst: true);
        for (var way = 0; way < 2; way++)
        {
            run.WaitFor(MemoryGameStateEnum.PreparationTime);
            run.Game.Play(15);
            Assert.False(ShowsTime(run));
            foreach (var cell in run.Model.Sequence.ToList())
            {
                run.Click(cell);
                run.Game.Play(2);
            }
        }

        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        Assert.True(ShowsTime(run));
        run.Game.Play(3);
        Assert.Equal(MemoryGameStateEnum.PreparationTime, run.State);
        run.WaitFor(MemoryGameStateEnum.ClickingTime);
        run.WaitFor(MemoryGameStateEnum.Loss);
        Assert.Equal("What your levels have paid", run.Window(WindowTypeEnum.MemoryGameSummaryWindow).Find<Label>("Note").Text); // There is no record yet.
    }

    [Fact]
    public void A_press_makes_the_astronaut_hurry()
    {
        using var run = new MemoryRun();
        run.Begin();
        run.Walk();
        var leisurely = SecondsToWalk();
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        run.Walk();
        run.Click(run.Model.CentralCell!);
        Assert.InRange(SecondsToWalk(), 0.3 * leisurely, 0.8 * leisurely);

        double SecondsToWalk()
        {
            var start = run.Game.Get<GameTime>().Elapsed;
            run.WaitFor(MemoryGameStateEnum.CreateSequence);
            return run.Game.Get<GameTime>().Elapsed - start;
        }
    }

    [Fact]
    public void The_billboard_closes_when_the_player_enters_the_memory_game()
    {
        using var run = new MemoryRun();
        run.Game.Build(StructureTypeEnum.MemoryGameStructure);
        run.Game.Fire(new GameEntityProximityDetectionSignal
        {
            UID = $"{StructureTypeEnum.MemoryGameStructure}", GameEntityType = GameEntityTypeEnum.MemoryGame,
            DetectionActionType = GameEntityProximityDetectionActionTypeEnum.Enter,
        });
        var billboard = run.Game.Scene(SceneTypeEnum.UI).Find<Widget>("MemoryGameBillboardDiegetic");
        Assert.True(billboard.Active);
        run.Game.Do(billboard.Find<Button>("EnterButton").Click);
        run.Game.Tick(2);
        Assert.Equal((true, false), (run.IsOpen(WindowTypeEnum.MemoryGameWindow), billboard.Active));
    }

    private static bool ShowsTime(MemoryRun run) => ((Widget)run.Game.Scene(SceneTypeEnum.MemoryGame).Find("TimeBar")!).Alpha > 0;

    private static string Around(PlayedGame game)
    {
        var camera = game.Host.Stage.Main!;
        var rig = game.Get<CameraManager>();
        var hud = game.Scene(SceneTypeEnum.UI);
        return $"{camera.IsAlone} {camera.LayerMask} {rig.CameraDistance} {game.Get<CameraModel>().InvokeCameraFollowPositionRequested()} "
            + $"{game.Get<InputMaps>().Enabled} {hud.Find("Left")!.ActiveInTree} {hud.Find("JoystickVisual")!.ActiveInTree} "
            + $"{game.Get<PlayerManager>().PlayerTransform!.Scale} {game.Get<PlayerStorageManager>().BlockResourceGameInteractions}";
    }
}
