namespace Quenvell.Tests;

public sealed class TutorialStoreTest
{
    [Fact]
    public void Finished_tutorials_are_kept_beside_those_that_a_new_game_has_behind_it()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.FunnelTutorial] }));
        game.Do(() => game.Get<TutorialManager>().AddElementToSave(new TutorialData { TutorialType = TutorialTypeEnum.StarCoreTutorial }));
        game.Restart();
        Assert.Equal(
            [TutorialTypeEnum.StarCoreTutorial, TutorialTypeEnum.FunnelTutorial],
            Enum.GetValues<TutorialTypeEnum>().Where(game.Get<TutorialManager>().IsTutorialDone));
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
    }
}
