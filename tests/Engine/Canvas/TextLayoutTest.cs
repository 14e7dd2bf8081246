/*
 * Measures strings and lays them out through TextLayout, then compares width, letters and line
 * count with known values. The static Measure needs no layout object, while Set fills one whose
 * Letters, Lines and Size are read afterwards.
 */
namespace Corvamere.Engine.Tests;

public sealed class TextLayoutTest
{
    [Fact]
    public void Text_is_as_wide_as_the_font_file_says()
    {
        // All digits of the font are 1164 units wide, and a line is 2400 high.
        var text = TextLayout.Measure("1234", new TextStyle(24));
        Assert.Equal(new Vector2(46.56f, 24), text);
        Assert.Equal(text, TextLayout.Measure("8888", new TextStyle(24)));
    }

    [Theory]
    [InlineData("a<b>b</b>c<color=#4BE59A>d</color>", "abcd", 1)]
    [InlineData("10<sup>12</sup> m<br>x", "1012mx", 2)]
    [InlineData("1 < 2 <huh> 3", "1<2<huh>3", 1)]
    [InlineData("broken <b", "broken<b", 1)]
    [InlineData("π μ ± × → · … –", "πμ±×→·…–", 1)]
    public void Markup_is_read_and_all_else_stays(string text, string letters, int lines)
    {
        var layout = new TextLayout();
        layout.Set(text, new TextStyle(20));
        // Spaces and breaks are not among the letters: the second case gives "1012mx", with its
        // break seen just in the line count.
        Assert.Equal((letters, lines), (string.Concat(layout.Letters.ToArray().Select(l => l.Code)), layout.Lines));
    }

    [Fact]
    public void Long_lines_break_between_words()
    {
        var layout = new TextLayout();
        layout.Set("Captures particles around it on its own", new TextStyle(20, Wraps: true), 150);
        Assert.Equal(3, layout.Lines);
        Assert.InRange(layout.Size.X, 100, 150);
        // There is no gap to break at, so a word wider than the limit stays on one line.
        layout.Set("Unbreakable", new TextStyle(20, Wraps: true), 10);
        Assert.Equal(1, layout.Lines);
    }
}
