/*
 * Checks the minimap in two ways: the projection is called directly with numbers, and a played
 * game shows whether the pilot's red dot still overlaps the map.
 */
namespace Quenvell.Tests;

public sealed class MinimapTest
{
    [Theory]
    [InlineData(1, 1, 1, 1, 0, 1)]
    [InlineData(1, 1, 1, -1, 1, 0)]
    [InlineData(1, 1, -1, -1, 0, -1)]
    [InlineData(0, 1, 1, 0, 1, 0)]
    [InlineData(0, 1, 0, 1, 0, 1)]
    public void The_map_turns_with_the_camera(float lookX, float lookZ, float x, float z, float right, float up)
    {
        // The offset is always 500 long and the third argument is 1000, so each expected direction
        // is halved. Looking along (1, 1), an offset along (1, 1) is straight ahead and gives (0,
        // 0.5).
        var offset = Vector3.Normalize(new Vector3(x, 0, z)) * 500;
        var place = MinimapController.WorldToMinimap(offset, new Vector3(lookX, -1, lookZ), 1000);
        Assert.True(Vector2.Distance(new Vector2(right, up) / 2, place) < 0.001f, $"{place}");
    }

    [Fact]
    public void What_is_too_far_away_lies_outside_the_map()
    {
        using var player = new PlayerAtRemnant();
        player.Game.Load(SceneTypeEnum.UI);
        player.Game.Play(0.2);
        var map = player.Game.Scene(SceneTypeEnum.UI).Find<Widget>("MinimapRect");
        Assert.True(ShowsPilot());
        player.FlyTo(player.Game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!.StarPosition + new Vector3(900, 0, 0));
        Assert.False(ShowsPilot());

        bool ShowsPilot() => map.Find("Dots")!.Children.OfType<Image>().Single(static dot => dot.Tint == Palette.Red).ScreenBox.Meets(map.ScreenBox);
    }
}
