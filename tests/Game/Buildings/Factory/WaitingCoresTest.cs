namespace Quenvell.Tests;

/// <summary>How the factory's button and window tell the player about star cores that wait.</summary>
public sealed class WaitingCoresTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Cores_share_one_row_and_call_the_player_only_until_they_have_read_it()
    {
        Game.Load(SceneTypeEnum.UI);
        foreach (var uid in (string[])["one", "two", "three"])
        {
            _player.BuildStar(uid: uid);
            Game.Get<StarMediator>().GetDataFromSave(uid)!.CurrentStarState = StarStateEnum.StarCore;
        }

        Game.Play(1.5);
        var mark = Game.Scene(SceneTypeEnum.UI).Find("StructuresButton")!.Find("Mark")!;
        Assert.True(mark.Active);
        Game.Fire(WindowSignal.Open(WindowTypeEnum.FactoryWindow));
        Game.Tick(2);
        var window = Game.FindWindow(WindowTypeEnum.FactoryWindow).Object;
        Assert.True(window.Find("JobsPage")!.Active);
        Game.Play(1.5);
        Assert.Equal("Ovandel and 2 more", window.Find("Cores")!.Find<Label>("Name").Text);
        Assert.Equal((false, "3"), (mark.Active, window.Find("JobsTab")!.Find<Label>("CountLabel").Text));
    }
}
