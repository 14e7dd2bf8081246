using System.Text.Json;

namespace Quenvell.Tests;

public sealed class StartTest
{
    [Fact]
    public void The_title_leads_into_the_plasma()
    {
        using var game = PlayedGame.FromTitle();
        game.PlayUntil(() => game.Get<ECSManagerSystem>().IsIdle);

        Assert.Equal(LayerTypeEnum.QGP, game.Get<RecordsComponentData>().CurrentLayerType);
        Assert.False(game.IsLoaded(SceneTypeEnum.Intro));
        Assert.Empty(game.Log.Warnings);
    }

    [Fact]
    public void The_game_begins_without_an_answer_from_outside_and_without_a_network()
    {
        using var game = PlayedGame.FromTitle(new TestBindings(bind =>
        {
            bind.Given<IRemoteConfig>(new Silence());
            bind.Given<IConnectivityProbe>(new Silence());
        }));
        Assert.False(game.Get<InternetCheckerService>().IsInternetConnection);
        Assert.Single(game.Log.Warnings);
    }

    [Fact]
    public void The_button_for_a_new_version_opens_the_page_with_it()
    {
        const WindowTypeEnum popup = WindowTypeEnum.UpdateGameVersionPopupWindow;
        using var shown = new ShownInterface();
        shown.Open(popup);
        Assert.Contains($"Your version: {ApplicationUtils.Version}", shown.Find<Label>(popup, "Text").Text, StringComparison.Ordinal);
        shown.Game.FindWindow(popup).Object.Get<UpdateGameVersionPopupWindowController>()!.StorePage = "https://quenvell.example/new";
        shown.Press(shown.Find<Button>(popup, "UpdateButton"));
        Assert.Equal("https://quenvell.example/new", shown.Game.Host.OpenedLink);
        Assert.False(shown.IsOpen(popup));
    }

    [Fact]
    public void The_loading_bar_fills_in_as_many_steps_as_were_announced_and_no_further()
    {
        using var game = new PlayedGame();
        game.Load(SceneTypeEnum.LoadingScreen);
        game.Tick(2);
        var bar = game.Scene(SceneTypeEnum.LoadingScreen).Find<Gauge>("Slider");
        game.Fire(new LoadingScreenSetupSignal { Count = 3 });
        foreach (var filled in new[] { 1 / 3f, 2 / 3f, 1, 1 })
        {
            game.Fire(new LoadingScreenProgressSignal());
            Assert.Equal(filled, bar.Value, 0.001f);
        }
    }

    private sealed class Silence : IRemoteConfig, IConnectivityProbe
    {
        public bool HasNews => false;

        public Task<Dictionary<string, JsonElement>> Fetch() => new TaskCompletionSource<Dictionary<string, JsonElement>>().Task;

        public Task<bool> Ask() => throw new HttpRequestException("No route.");
    }
}
