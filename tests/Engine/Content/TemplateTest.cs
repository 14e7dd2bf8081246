namespace Corvamere.Engine.Tests;

public sealed class Lamp : SceneComponent
{
    [Content] private readonly SceneObject _bulb = null!;
    [Content] private readonly Lamp[] _others = [];
    [Content] private readonly float _delay = 0.5f;

    public int Watts { get; set; }

    public (string Bulb, int Others, float Delay) Wiring => (_bulb.Name, _others.Length, _delay);
}

public sealed class TemplateTest
{
    [Fact]
    public void Fields_find_their_objects_by_name_or_by_the_way_written_out()
    {
        using var app = new TestApplication(new()
        {
            ["Street.xml"] = """
                <SceneObject>
                  <Lamp watts="5" bulb="Post/Inner" others="Far Near" delay="2"/>
                  <SceneObject name="Post"><SceneObject name="Inner"/></SceneObject>
                  <Include file="Lamp.xml" name="Near"/>
                  <Include file="Lamp.xml" name="Far"/>
                </SceneObject>
                """,
            ["Lamp.xml"] = """<SceneObject><Lamp style="lamp.bright" others=""/><SceneObject name="Bulb"/></SceneObject>""",
            ["Interface/Styles.xml"] = """<Styles><Style name="lamp" watts="40"/><Style name="lamp.bright" like="lamp" watts="100"/></Styles>""",
        });

        var street = app.Create("Street.xml");

        Assert.Equal(("Inner", 2, 2f), street.Get<Lamp>()!.Wiring);
        Assert.Equal((100, ("Bulb", 0, 0.5f)), (street.Find<Lamp>("Far").Watts, street.Find<Lamp>("Far").Wiring));
        Assert.Empty(app.Log.Warnings);
    }

    [Theory]
    [InlineData("<SceneObject>\n  <Lamp wats='5'/><SceneObject name='Bulb'/></SceneObject>", "File.xml(2,9): <Lamp>: has no 'wats'; did you mean 'watts'?")]
    [InlineData("<SceneObject><Lanp/></SceneObject>", "File.xml(1,15): <Lanp>: nothing is called that; did you mean 'Lamp'?")]
    [InlineData("<SceneObject><Lamp watts='many'/></SceneObject>", "File.xml(1,20): <Lamp>: watts=\"many\" is no Int32")]
    [InlineData("<SceneObject><Lamp/><SceneObject name='Blub'/></SceneObject>", "File.xml(1,15): <Lamp>: 'bulb' needs an object 'Bulb' below ''; did you mean 'Blub'?")]
    [InlineData("<SceneObject><Lamp></SceneObject>", "File.xml(1,22): ")]
    public void A_mistake_names_file_line_and_element(string text, string message)
    {
        using var app = new TestApplication(new() { ["File.xml"] = text });
        Assert.StartsWith(message, Assert.Throws<ContentException>(() => app.Create("File.xml")).Message, StringComparison.Ordinal);
    }
}
