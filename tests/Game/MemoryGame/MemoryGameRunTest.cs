/*
 * Plays the memory game as a player would and checks the ordinary course of a run, from the
 * billboard and the explanation to the summary and the way back. MemoryRun walks the right cells
 * or clicks a chosen one, and the tests wait for the state that should follow. Around describes
 * the surrounding game as one text, which is taken before a run and compared after it.
 */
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
        Assert.Equal((2, 3, true), (run.Memory.Tickets, run.Model.Sequence.Count, game.Host.Stage.Main!.IsAlone));
        // Makes sure that Around notices a run at all. Without this, the equality at the end would
        // prove little.
        Assert.NotEqual(before, Around(game));

        var bonuses = new List<string>();
        // Subscribed before the walk, so that no bonus is missed.
        game.Get<SignalBus>().Subscribe<MemoryGameSpawnPointSignal>(signal => bonuses.Add(signal.Text));
        run.Walk();
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        Assert.Equal(1, run.Model.Level);
        Assert.InRange(run.Model.Points, 11f, 13f); // 3 cells, 1 for the path, and the seconds that were left
        // Without the 4 points for cells and path, the rest must be what the player was told in
        // the texts: 12 points would need bonuses of 8. The texts carry rounded numbers, hence the
        // tolerance.
        Assert.Equal(run.Model.Points - 4, bonuses.Sum(static text => float.Parse(text["Bonus points +".Length..], CultureInfo.InvariantCulture)), 0.02f);
        Assert.Equal(6, run.Model.RewardsCollected[ResourceTypeEnum.Electron]);

        run.Walk();
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        run.Click(run.Model.Cells.First(static cell => cell is { CellType: CellTypeEnum.Incorrect }));
        run.WaitFor(MemoryGameStateEnum.Revive);
        game.Play(0.5);
        Assert.True(run.IsOpen(WindowTypeEnum.MemoryGameReviveWindow));
        // Long enough for the unanswered offer to expire and make way for the summary.
        game.Play(10);
        Assert.True(run.IsOpen(WindowTypeEnum.MemoryGameSummaryWindow));
        Assert.Equal((int)run.Model.Points, run.Memory.BestScore);
        Assert.Single(game.Get<LeaderboardMediator>().GetLeaderboard());

        game.Fire<CloseAllWindowsSignal>(new());
        game.Play(1);
        Assert.False(game.IsLoaded(SceneTypeEnum.MemoryGame));
        Assert.Equal(before, Around(game));
    }

    [Fact]
    public void The_player_may_walk_while_the_way_is_shown_but_a_tap_below_the_pilot_changes_nothing()
    {
        using var run = new MemoryRun();
        run.Begin();
        run.Walk();
        run.WaitFor(MemoryGameStateEnum.RevealSequence);
        // A tap on the central cell must not cut the showing short, so the state still goes on to
        // PreparationTime.
        run.Click(run.Model.CentralCell!);
        run.WaitFor(MemoryGameStateEnum.PreparationTime);

        run.Walk();
        run.WaitFor(MemoryGameStateEnum.RevealSequence);
        // The first cell of the way, in contrast, starts the clicking at once, without waiting for
        // the preparation.
        run.Click(run.Model.Sequence[0]);
        Assert.Equal(MemoryGameStateEnum.ClickingTime, run.State);
    }

    [Fact]
    public void A_player_who_clicks_through_the_explanation_does_not_fall()
    {
        using var run = new MemoryRun();
        var lessons = run.Game.Get<TutorialManager>();
        lessons.RemoveElementFromSave(TutorialTypeEnum.MemoryGameExplanationTutorial);
        run.Begin();
        run.Game.PlayUntil(() => lessons.IsTutorialStarted);
        // The second cell of the sequence is wrong as a first step, so any click that got through
        // the explanation would make the pilot fall.
        for (; lessons.IsTutorialStarted; run.Game.Play(0.2)) run.Click(run.Model.Sequence[1]);
        // Even right after the lesson has ended, a tap is still ignored. Half a second later the
        // same tap is deadly, which shows that the delay protected the player and not the choice
        // of cell.
        run.Game.Fire(new CellTapSignal { CellController = run.Model.Sequence[1] });
        Assert.Equal(MemoryGameStateEnum.PreparationTime, run.State);

        run.Game.Play(0.5);
        run.Game.Fire(new CellTapSignal { CellController = run.Model.Sequence[1] });
        Assert.Equal(MemoryGameStateEnum.Death, run.State);
    }

    [Fact]
    public void The_billboard_is_still_there_when_the_player_doesnt_enter_after_all()
    {
        using var run = new MemoryRun();
        run.Game.Build(StructureTypeEnum.MemoryGameStructure);
        run.Game.Meet(GameEntityTypeEnum.MemoryGame, $"{StructureTypeEnum.MemoryGameStructure}");
        var billboard = run.Game.Scene(SceneTypeEnum.UI).Find<Widget>("MemoryGameBillboardDiegetic");
        var enter = billboard.Find<Button>("EnterButton");
        run.Game.Do(enter.Click);
        run.Game.Tick(2);
        // The open window covers the billboard, so the pointer can't reach its button. After
        // closing, it must become reachable again.
        Assert.Equal((true, false), (run.IsOpen(WindowTypeEnum.MemoryGameWindow), run.Game.Get<CanvasPointer>().Reaches(enter)));
        run.Game.Fire(new CloseAllWindowsSignal());
        run.Game.PlayUntil(() => run.Game.Get<CanvasPointer>().Reaches(enter));
    }

    /// <summary>
    /// A text rather than a hash or a flag, so that a failed comparison shows which value was not
    /// restored.
    /// </summary>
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
