namespace Quenvell.Tests;

public sealed class StartTest
{
    [Fact]
    public void The_title_leads_into_the_plasma()
    {
        using var game = PlayedGame.FromTitle();
        game.PlayUntil(() => game.Get<ECSManagerSystem>().IsIdle);

        Assert.Equal(LayerTypeEnum.QGP, game.Get<RecordsComponentData>().CurrentLayerType);
        Assert.False(game.Get<Scenes>().IsLoaded(nameof(SceneTypeEnum.Intro)));
        Assert.Empty(game.Log.Warnings);
    }

    [Fact]
    public void A_scene_that_cannot_load_leaves_the_game_playable()
    {
        using var game = PlayedGame.FromTitle();
        var interactable = true;
        game.Do(() =>
        {
            game.Get<SignalBus>().Subscribe<InGameUIInteractableSignal>(signal => interactable = signal.IsEnabled);
            game.Get<FeatureScenes>().Enter(SceneTypeEnum.PhysicsTable, InputMapEnum.PhysicsTable);
            game.Get<FeatureScenes>().Enter(SceneTypeEnum.PhysicsTable, InputMapEnum.PhysicsTable);
        });
        Assert.False(interactable);
        game.Play(3);

        Assert.True(interactable);
        Assert.False(game.Get<Scenes>().IsLoaded(nameof(SceneTypeEnum.LoadingScreen)));
        Assert.Contains("PhysicsTable", Assert.Single(game.Log.Warnings));
    }
}
