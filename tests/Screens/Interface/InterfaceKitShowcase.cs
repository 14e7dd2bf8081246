/*
 * Builds one board from a template at start and fills its named slots from the static tables.
 * Initialize looks up each slot, adds a captioned swatch per colour, a tinted image per sign and a
 * captioned icon per resource, then leaves the last two slots to AddSmall and ElementBoard.Fill.
 * Caption and Molecule are the factories that keep labels and three-ball sprites alike.
 */
namespace Quenvell.Screens;

/// <summary>Opens the board and fills the parts with many elements.</summary>
internal sealed class InterfaceKitShowcase(Templates templates, Scenes scenes) : IInitializable
{
    private static readonly string[] Signs =
    [
        "x", "check", "arrow", "up", "heart", "crate", "flag", "gear", "bag", "atom", "flask", "cart", "planet",
        "magnet", "bolt", "star", "clock", "lock", "layers", "target", "hammer", "book", "nav", "mail", "trophy", "wave",
    ];

    private static readonly (string Name, string Icon)[] Particles =
    [
        ("Quark", "quark"), ("Nucleon", "nucleon"), ("Electron", "electron"),
        ("Photon", "photon"), ("Dark en.", "darkEnergy"), ("Tachyon", "tachyon"), ("Core", "starCore"), ("Skipits", "gem"),
    ];

    private static readonly (string Name, Colour Colour)[] Colours =
    [
        ("Ink", Palette.Ink), ("Well", Palette.Well), ("Panel", Palette.Panel), ("Panel top", Palette.PanelTop), ("Edge", Palette.Edge),
        ("Muted", Palette.Muted), ("Text", Palette.Text), ("Cyan", Palette.Cyan), ("Violet", Palette.Violet), ("Pink", Palette.Pink),
        ("Gold", Palette.Gold), ("Green", Palette.Green), ("Red", Palette.Red), ("Azure", Palette.Azure),
    ];

    public void Initialize()
    {
        var board = templates.Create("Screens/Interface/InterfaceKit.xml", scenes.Root);
        // The ! only quiets the compiler, so the names looked up here must match those in the
        // template.
        var colours = board.Find("Colours")!;
        var signs = board.Find("Signs")!;
        var particles = board.Find("Resources")!;
        foreach (var (name, colour) in Colours)
        {
            var cell = new Widget();
            cell.Add(new Panel { Size = new Vector2(62, 40), Radius = 12, Fill = colour, Border = 1.2f, Edge = Colour.White.WithAlpha(0.25f) });
            // The swatch is 40 high, so the name starts 2 below it at 42 and the colour code
            // follows at 55.
            cell.Add(Caption(name, 42, 13, Palette.Text));
            // The shift drops the lowest byte and X6 pads with zeros to six hex digits, so
            // 0xE8ECFFFF prints as E8ECFF.
            cell.Add(Caption($"{colour.Rgba >> 8:X6}", 55, 12, Palette.Muted));
            colours.Add(cell);
        }

        foreach (var sign in Signs) signs.Add(new Image { Sprite = new NamedSprite(sign), Tint = Palette.Text });
        foreach (var (name, icon) in Particles)
        {
            var cell = new Widget();
            cell.Add(new Image { Sprite = new NamedSprite(icon), Anchor = Anchor.Top, Size = new Vector2(40) });
            cell.Add(Caption(name, 44, 12, Palette.Muted));
            particles.Add(cell);
        }

        AddSmall(board.Find("Small")!);
        ElementBoard.Fill(board.Find("Elements")!);
    }

    private static void AddSmall(SceneObject row)
    {
        var (white, red, grey) = (Colour.Rgb(0xE8ECFF), Colour.Rgb(0xFF5B62), Colour.Rgb(0x7A86A8));
        // The order here is the order in the row. For the tiles, 2, 3 and 235 are mass numbers,
        // while GroupOf takes the atomic numbers 1, 2 and 92.
        Sprite[] sprites =
        [
            new PillSprite("×2", new Gradient(Colour.Rgb(0xC79BFF), Colour.Rgb(0x6D3BF0))),
            new PillSprite("×4", new Gradient(Colour.Rgb(0x7DF0FF), Palette.Azure)),
            new PillSprite("×10", new Gradient(Colour.Rgb(0xFFE07A), Colour.Rgb(0xF07A22))),
            new ElementTile("H", 2, ElementBoard.GroupOf(1), isIsotope: true),
            new ElementTile("He", 3, ElementBoard.GroupOf(2), isIsotope: true),
            new ElementTile("U", 235, ElementBoard.GroupOf(92), isIsotope: true),
            Molecule(red, white, white), Molecule(grey, red, red), Molecule(grey, white, white),
        ];
        // Pills get a wide box of 46 by 32, and the other sprites a square of 38, as the
        // one-number Vector2 sets both sides.
        foreach (var sprite in sprites) row.Add(new Image { Sprite = sprite, Size = sprite is PillSprite ? new Vector2(46, 32) : new Vector2(38) });
    }

    /// <summary>
    /// The outer balls mirror each other through the sign of their first number. The middle ball is
    /// passed last, although its colour is the first parameter.
    /// </summary>
    private static BallSprite Molecule(Colour middle, Colour left, Colour right) =>
        new(new SpriteBall(-0.54f, 0.34f, 0.34f, left), new SpriteBall(0.54f, 0.34f, 0.34f, right), new SpriteBall(0, -0.16f, 0.52f, middle));

    /// <summary>
    /// The offset counts from the top edge, so callers stack lines in one cell by passing a
    /// different y. The height stays 14 at any font size.
    /// </summary>
    private static Label Caption(string text, float y, float size, Colour colour) =>
        new()
        {
            Text = text,
            Anchor = Anchor.FillTop,
            Margin = new Edges(-8, 0, -8, 0),
            Offset = new Vector2(0, y),
            Height = 14,
            FontSize = size,
            Colour = colour,
            Align = TextAlign.Centre,
        };
}
