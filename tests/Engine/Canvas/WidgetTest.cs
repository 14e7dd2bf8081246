/*
 * Builds small canvases from XML held in memory, runs a frame, and compares the boxes and looks
 * that the widgets end up with. Boxes are read after Play, and after a change Play has to run
 * again before the new layout shows. The style test needs no frame, because applying a style sets
 * the panel's properties directly.
 */
namespace Corvamere.Engine.Tests;

public sealed class WidgetTest
{
    /// <summary>
    /// The expected boxes follow from a canvas of 1600 by 900. The first case gives x = 1600 - 20 -
    /// 100 = 1480 and y = 900 - 10 - 50 = 840; with mostWidth 1000 the panel is centred, so x =
    /// (1600 - 1000) / 2 = 300.
    /// </summary>
    [Theory]
    [InlineData("anchor='BottomRight' offset='-20 -10' size='100 50'", 1480, 840, 100, 50)]
    [InlineData("anchor='Centre' size='800 600'", 400, 150, 800, 600)]
    [InlineData("anchor='FillTop' margin='10 0 30 0' offset='0 5' height='40'", 10, 5, 1560, 40)]
    [InlineData("anchor='Fill' margin='8 16'", 8, 16, 1584, 868)]
    [InlineData("anchor='Fill' margin='8 16' mostWidth='1000'", 300, 16, 1000, 868)]
    [InlineData("anchor='TopRight' pivot='0 0' offset='-50 3' size='20 20'", 1550, 3, 20, 20)]
    public void Keeps_to_the_part_of_its_parent_that_it_is_anchored_to(string place, float x, float y, float width, float height)
    {
        using var app = new TestApplication(new() { ["W.xml"] = $"<Canvas><Panel name='Panel' {place}/></Canvas>" });
        var canvas = app.Create("W.xml");
        app.Play();
        Assert.Equal(new Box(x, y, width, height), canvas.Find<Widget>("Panel").Box);
    }

    [Fact]
    public void A_row_shares_the_room_and_follows_what_its_children_become()
    {
        using var app = new TestApplication(new()
        {
            ["W.xml"] = """
                <Canvas><RowLayout name="Row" size="400 60" gap="10" padding="10" across="0.5">
                  <Panel name="Icon" size="40 40"/><Label name="Text" grow="1" height="30"/><Label name="Amount" text="5" fit="Width" height="30"/>
                </RowLayout></Canvas>
                """,
        });
        var row = app.Create("W.xml").Find("Row")!;
        var (text, amount) = (row.Find<Widget>("Text"), row.Find<Label>("Amount"));
        app.Play();
        var before = text.Box.Width;
        // The row's content ends at 400 - 10 = 390. The text starts after padding, icon and gap,
        // 10 + 40 + 10 = 60, and is centred across at (60 - 30) / 2 = 15.
        Assert.Equal(390, amount.Box.Right);
        Assert.Equal((60, 15), (text.Box.X, text.Box.Y));

        amount.Text = "5000";
        app.Play();

        Assert.Equal(390, amount.Box.Right);
        Assert.True(text.Box.Width < before);
        // An inactive child gives up its gap as well as its width, which leaves the text at the
        // padding, 10.
        row.Find("Icon")!.Active = false;
        app.Play();
        Assert.Equal(10, text.Box.X);
    }

    [Fact]
    public void A_style_can_be_put_on_while_the_game_runs()
    {
        using var app = new TestApplication(new()
        {
            ["W.xml"] = "<Canvas><Panel name='Price' style='price' radius='9'/></Canvas>",
            ["Interface/Styles.xml"] = "<Styles><Style name='price' fill='Red' border='2'/><Style name='price.enough' like='price' fill='Green'/></Styles>",
        });
        var price = (Panel)app.Create("W.xml").Find("Price")!;
        app.Game.Get<Styles>().Apply(price, "price.enough");
        // Fill comes from the style itself, border from the one it is like, and the radius from
        // the element, since neither style mentions it.
        Assert.Equal((Palette.Green, 2, 9), (price.Fill.Top, price.Border, price.Radius));
        Assert.Throws<ContentException>(() => app.Game.Get<Styles>().Apply(new Label(), "price"));
    }
}
