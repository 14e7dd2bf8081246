/*
 * Begins a run on four screen shapes, requires that CanvasCheck finds nothing wrong beside the
 * floor, and projects each cell of the sequence onto the screen to see that its centre lies
 * outside the preparation text.
 */
namespace Quenvell.Tests;

public sealed class MemoryGameHudTest
{
    [Theory]
    [InlineData(800, 450)]
    [InlineData(1024, 768)]
    [InlineData(960, 1040)]
    [InlineData(2560, 1080)]
    public void The_texts_cover_no_cell_of_the_sequence_on_any_screen(int width, int height)
    {
        using var run = new MemoryRun();
        run.Game.Host.Stage.Screen = new Vector2(width, height);
        run.Begin();
        var hud = (Widget)run.Game.Scene(SceneTypeEnum.MemoryGame).Find("BesideFloor")!;
        Assert.Empty(CanvasCheck.Find(hud));
        var words = hud.Find<Widget>("PreparationText").ScreenBox;
        var view = run.Game.Host.Stage.Main!.View;
        Assert.DoesNotContain(run.Model.Sequence, cell => words.Contains(view.ToScreen(cell.Position)));
    }
}
