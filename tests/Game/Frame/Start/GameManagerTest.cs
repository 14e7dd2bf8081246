namespace Quenvell.Tests;

public sealed class GameManagerTest
{
    [Fact]
    public void The_game_remembers_that_a_capsule_was_opened()
    {
        using var game = new PlayedGame();
        Assert.False(WasOpen());

        game.Fire(new SchrodingerCapsuleOperationSignal(CollectionOperationTypeEnum.Add, ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1));
        Assert.False(WasOpen());
        game.Fire(new SchrodingerCapsuleOperationSignal(CollectionOperationTypeEnum.Remove, ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1));
        game.Restart();
        Assert.True(WasOpen());

        bool WasOpen() => game.Get<GameManager>().GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasSchrodingerOpen);
    }
}
