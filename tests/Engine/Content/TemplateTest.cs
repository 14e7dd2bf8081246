/*
 * Creates scene objects from XML templates and checks how component fields are filled, how
 * mistakes are reported and how changed files are picked up. Lamp is the component under test:
 * attributes and styles set its public property and its content fields, and Wiring exposes the
 * private fields to the checks. Mistakes surface as a ContentException whose message starts with
 * file, line and column.
 */
namespace Corvamere.Engine.Tests;

public sealed class Lamp : SceneComponent
{
    /// <summary>
    /// With no attribute, the object is looked up by the field's own name, so an object called
    /// "Bulb" has to be below the lamp. An attribute may give another name or a path such as
    /// "Post/Inner".
    /// </summary>
    [Content] private readonly SceneObject _bulb = null!;
    [Content] private readonly Lamp[] _others = [];
    /// <summary>
    /// The initial value stays in force when the template gives no delay.
    /// </summary>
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

        // The bulb is found by its path, "Far Near" gives two lamps, and the attribute replaces
        // the delay of 0.5.
        Assert.Equal(("Inner", 2, 2f), street.Get<Lamp>()!.Wiring);
        // The style's own 100 watts win over the 40 of the style it is like. The included lamp
        // finds its bulb by the field's name, within its own file's object.
        Assert.Equal((100, ("Bulb", 0, 0.5f)), (street.Find<Lamp>("Far").Watts, street.Find<Lamp>("Far").Wiring));
        Assert.Empty(app.Log.Warnings);
    }

    /// <summary>
    /// Columns count from 1 and point at the name of the attribute or element at fault. In the
    /// second case the opening element takes 13 characters and the next bracket is the 14th, so
    /// "Lanp" starts at 15. The last case checks just the position, as the text after it is not
    /// compared.
    /// </summary>
    [Theory]
    [InlineData("<SceneObject>\n  <Lamp wats='5'/><SceneObject name='Bulb'/></SceneObject>", "File.xml(2,9): <Lamp>: has no 'wats'; did you mean 'watts'?")]
    [InlineData("<SceneObject><Lanp/></SceneObject>", "File.xml(1,15): <Lanp>: nothing is called that; did you mean 'Lamp'?")]
    [InlineData("<SceneObject><Lamp watts='many'/></SceneObject>", "File.xml(1,20): <Lamp>: watts=\"many\" is no Int32")]
    [InlineData(
        "<SceneObject><Lamp/><SceneObject name='Blub'/></SceneObject>",
        "File.xml(1,15): <Lamp>: 'bulb' needs an object 'Bulb' below ''; did you mean 'Blub'?")]
    [InlineData("<SceneObject><Lamp></SceneObject>", "File.xml(1,22): ")]
    public void A_mistake_names_file_line_and_element(string text, string message)
    {
        using var app = new TestApplication(new() { ["File.xml"] = text });
        Assert.StartsWith(message, Assert.Throws<ContentException>(() => app.Create("File.xml")).Message, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("<Styles><Style name='a' like='b'/><Style name='b' like='a'/></Styles>", "Interface/Styles.xml(1,10): <Style>: 'a' is like itself")]
    [InlineData("<Styles><Style name='a'/><Style name='a'/></Styles>", "Interface/Styles.xml(1,27): <Style>: 'a' is there already")]
    [InlineData("<Styles><Style/></Styles>", "Interface/Styles.xml(1,10): <Style>: needs a 'name'")]
    [InlineData("<Styles>", "Interface/Styles.xml(1,9): ")]
    public void A_mistake_in_the_styles_names_its_file_and_line(string styles, string message)
    {
        using var app = new TestApplication(new()
        {
            ["File.xml"] = "<SceneObject><Lamp style='a'/><SceneObject name='Bulb'/></SceneObject>", ["Interface/Styles.xml"] = styles,
        });
        // The mistake comes out when a template using a style is created, not when the application
        // is built, so the message names the styles file although File.xml was asked for.
        Assert.StartsWith(message, Assert.Throws<ContentException>(() => app.Create("File.xml")).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_file_that_an_editor_put_in_place_of_another_shows_its_change()
    {
        using var app = new TestApplication(new() { ["Old.xml"] = "<SceneObject name='old'/>", ["New.xml"] = "<SceneObject name='new'/>" });
        var files = app.Game.Get<ContentFiles>();
        files.Watch();
        Assert.Equal("old", app.Create("Old.xml").Name);

        // Replaces the file by a move, as editors do that save to a temporary file first; a
        // watcher sees a rename here and not a write.
        File.Move(files.PathOf("New.xml"), files.PathOf("Old.xml"), overwrite: true);

        // File changes are reported at some later moment, so frames are played and the object
        // created anew until the new name shows.
        Eventually.True(() =>
        {
            app.Play();
            return app.Create("Old.xml").Name == "new";
        });
    }
}
