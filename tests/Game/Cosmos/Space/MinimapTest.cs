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
        var offset = Vector3.Normalize(new Vector3(x, 0, z)) * 500;
        var place = MinimapController.WorldToMinimap(offset, new Vector3(lookX, -1, lookZ), 1000);
        Assert.True(Vector2.Distance(new Vector2(right, up) / 2, place) < 0.001f, $"{place}");
    }

    [Theory]
    [InlineData("Make phosphoric acid: travel to Atom", LayerTypeEnum.Atom)]
    [InlineData("Earn 12 500 heavy elements of the stars", null)]
    public void The_name_of_a_goal_is_readable_however_long_it_is(string text, LayerTypeEnum? nextLayer)
    {
        using var space = new PlayerInSpace();
        space.Game.Load(SceneTypeEnum.UI);
        var hud = space.Game.Scene(SceneTypeEnum.UI);
        hud.Find<Widget>("Signpost").Active = false; // The signpost would choose another goal.
        space.Game.Get<GuidedWay>().LeadTo(new WayGoal(text, "target", Vector3.Zero) { NextLayer = nextLayer });
        space.Game.Fire(new ApplySettingsChangesSignal { IsMinimapShow = true });
        space.Game.Play(0.3);
        var map = hud.Find<Widget>("Minimap");
        Assert.Empty(CanvasCheck.Find(map.Find<Widget>("Goal")));
        var name = map.Find<Label>("GoalName");
        Assert.InRange(name.TextSize.Y * name.ScreenBox.Width / name.Area.Width, 14, name.ScreenBox.Height);
    }
}
