namespace Corvamere.Engine.Tests;

public sealed class CanvasCheckTest
{
    [Theory]
    [InlineData("<Label size='100 24' text='Captures particles'/>", "\"Captures particles\" is cut off: 139 wide in 100")]
    [InlineData("<Label size='100 24' wraps='true' text='Captures particles'/>", "\"Captures particles\" is cut off: 42 high in 24")]
    [InlineData("<Button name='Close' size='52 30'/>", "Close is 52 x 30, too small to hit")]
    [InlineData("<Button name='Close' anchor='TopRight' offset='20 0' size='52 52'/>", "Close reaches out of the screen")]
    [InlineData("<Button name='A' size='52 52'/><Button name='B' offset='40 40' size='52 52'/>", "A and B cover each other")]
    [InlineData(
        "<Panel size='200 50'><Label size='200 24' text='one'/></Panel><Label offset='20 4' size='99 24' text='two'/>",
        "\"one\" and \"two\" cover each other")]
    [InlineData("<Button name='A' size='99 52'><Label anchor='Fill' text='On A'/></Button>", null)]
    [InlineData("<Label size='200 24' text='one'/><Label size='200 24' text='two' align='Right'/>", null)]
    [InlineData("<ScrollView size='100 100'><Label size='100 500' wraps='true' text='Long enough to be cut'/></ScrollView>", null)]
    [InlineData(
        "<ScrollView size='100 100'><Label size='100 24' text='Captures particles'/></ScrollView>",
        "\"Captures particles\" is cut off: 139 wide in 100")]
    [InlineData("<Button name='A' size='99 52'><Label size='200 52' text='Captures particles'/></Button>", "\"Captures particles\" does not fit into A")]
    [InlineData("<Label size='100 24' smallestSize='12' text='Captures particles'/>", null)]
    [InlineData(
        "<Label size='100 24' fontSize='12' scale='0.6' text='9.6k / 400'/>",
        "\"9.6k / 400\" has letters of 8.4 pixels, too small to read")]
    [InlineData("<Label size='100 24' text='9.6k / 400'/><Panel name='Mark' offset='60 -10' size='26 26'/>", "Mark covers a part of \"9.6k / 400\"")]
    [InlineData("<Panel size='100 24'/><Label size='100 24' text='9.6k / 400'/><Panel size='100 24'/>", null)]
    public void The_check_finds_widgets_that_a_player_cannot_read_or_press(string widgets, string? finding)
    {
        using var app = new TestApplication(new() { ["W.xml"] = $"<Canvas>{widgets}</Canvas>" });
        Assert.Equal(finding is null ? [] : [finding], CanvasCheck.Find((Widget)app.Create("W.xml")));
    }
}
