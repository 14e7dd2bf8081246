namespace Quenvell.Tests;

public sealed class GameProgressSceneTest
{
    [Fact]
    public void Holding_the_button_fills_the_epoch_and_leads_back_to_the_game()
    {
        using var game = PlayedGame.FromTitle();
        game.Pay(ResourceTypeEnum.Quark, 1400);
        game.Fire(new GameProgressSceneSignal { State = true });
        game.PlayUntil(() => game.IsShown(SceneTypeEnum.GameProgress));
        game.Play(0.5);
        var scene = game.Scene(SceneTypeEnum.GameProgress);
        Assert.False(game.Scene(SceneTypeEnum.UI).Find("JoystickVisual")!.ActiveInTree);
        CheckEachEpoch(game, scene.Find<Widget>("GameProgressFunnelUI"));

        var button = scene.Find<Button>("FillButton");
        game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, button.ScreenBox.Centre));
        game.Play(1);
        Assert.InRange(game.Owned(ResourceTypeEnum.Quark), 1166, 1244); // Five times in a second.
        game.PlayUntil(() => !button.Interactable);
        Assert.Equal(1, scene.Find<Gauge>("FillBarImage").Value);
        game.Play(7);
        Assert.True(button.Interactable);
        Assert.Equal((GameProgressLayerTypeEnum.Nucleon, 100), (game.Get<GameProgressManager>().CurrentGameProgressLayer, game.Owned(ResourceTypeEnum.Quark)));

        game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, button.ScreenBox.Centre));
        game.Press(scene.Find<Button>("ReturnButton"));
        game.PlayUntil(() => !game.IsLoaded(SceneTypeEnum.GameProgress) && game.IsInWorld);
        game.Play(1);
        Assert.True(game.IsPlayable());
        Assert.Equal("", string.Join("\n", game.Log.Warnings));
    }

    [Fact]
    public void Each_short_click_pours_and_a_locked_epoch_says_what_it_waits_for()
    {
        using var game = PlayedGame.FromTitle();
        foreach (var resource in Enum.GetValues<ResourceTypeEnum>()) game.Pay(resource, 1_000_000);
        game.Fire(new GameProgressSceneSignal { State = true });
        game.PlayUntil(() => game.IsShown(SceneTypeEnum.GameProgress));
        game.Play(0.5);
        var (scene, progress) = (game.Scene(SceneTypeEnum.GameProgress), game.Get<GameProgressManager>());
        var button = scene.Find<Button>("FillButton");
        var before = game.Owned(ResourceTypeEnum.Quark);
        game.Press(button);
        var poured = before - game.Owned(ResourceTypeEnum.Quark);
        for (var click = 0; click < 4; click++) game.Press(button);
        Assert.Equal((true, before - 5 * poured), (poured > 0, game.Owned(ResourceTypeEnum.Quark)));

        FillUp(GameProgressLayerTypeEnum.Nucleon);
        game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_automate_introduction)!.Claimed = false;
        Expect("Locked by quest");
        game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_automate_introduction)!.Claimed = true;
        game.Do(progress.CheckQuestCompletions);
        FillUp(GameProgressLayerTypeEnum.GalaxyFormation);
        Expect("To be continued...");

        void FillUp(GameProgressLayerTypeEnum epoch)
        {
            while (progress.CurrentGameProgressLayer < epoch) game.Do(() => Assert.NotEmpty(progress.Fill()));
        }

        void Expect(string reason)
        {
            game.Do(progress.CheckQuestCompletions);
            game.Host.Stage.Screen = new Vector2(800, 450);
            game.Play(12);
            Assert.Equal((false, reason), (button.Interactable, button.Find<Label>("Text").Text));
            Assert.Empty(CanvasCheck.Find(scene.Find<Widget>("GameProgressFunnelUI")));
        }
    }

    private static void CheckEachEpoch(PlayedGame game, Widget shown)
    {
        var timeline = shown.GetInChildren<GameProgressFunnelProgressTimelineController>()!;
        var screen = game.Host.Stage.Screen;
        foreach (var size in (Vector2[])[new(800, 450), new(1280, 720), screen])
        {
            game.Host.Stage.Screen = size;
            GameProgressLayerTypeEnum[] epochs = [GameProgressLayerTypeEnum.Reionization, GameProgressLayerTypeEnum.Atom, GameProgressLayerTypeEnum.Quark];
            foreach (var epoch in epochs)
            {
                game.Do(() => timeline.ScrollToLayer(epoch, false));
                game.Tick(2);
                Assert.Empty(CanvasCheck.Find(shown));
            }
        }
    }

    /// <summary>The first look was interrupted before, and must not load the game twice.</summary>
    [Fact]
    public void The_first_look_leads_into_the_game_by_itself_and_never_comes_again()
    {
        using var game = PlayedGame.FromStart();
        game.PlayUntil(() => game.Get<Scenes>().Find(nameof(SceneTypeEnum.Intro))?.Find("ProceedButton") is { ActiveInTree: true });
        game.Play(0.5);
        game.Press(game.Scene(SceneTypeEnum.Intro).Find<Button>("ProceedButton"));
        game.PlayUntil(() => game.IsLoaded(SceneTypeEnum.GameProgress));
        game.Tick(3);
        Assert.False(game.Scene(SceneTypeEnum.GameProgress).Find("FillButton")!.Active);
        game.PlayUntil(() => game.IsInWorld);
        Assert.False(game.IsLoaded(SceneTypeEnum.GameProgress));

        game.Restart();
        game.PlayUntil(() => game.IsInWorld);
        game.Fire(new GameProgressSceneSignal { State = true });
        game.PlayUntil(() => game.IsLoaded(SceneTypeEnum.GameProgress));
        game.Play(7);
        Assert.True(game.IsLoaded(SceneTypeEnum.GameProgress));
        Assert.True(game.Scene(SceneTypeEnum.GameProgress).Find("FillButton")!.Active);
    }
}
