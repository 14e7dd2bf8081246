namespace Corvamere.Engine.Tests;

public sealed class ButtonHistoryTest
{
    [Fact]
    public void A_drag_begins_where_the_button_went_down()
    {
        var history = new ButtonHistory();
        var changes = new List<ButtonChange>();
        history.Note(new ButtonChange(true, new Vector2(30, 40)), 5);
        history.Take(wasDown: false, isDown: true, until: 10, changes);
        Assert.Equal(new ButtonChange(true, new Vector2(30, 40)), Assert.Single(changes));
    }

    /// <summary>Each look is the time, the state of the button then, and the resulting changes. <c>heard</c> contains "d" or "u" with a time.</summary>
    [Theory]
    [InlineData("", "1d=d 2d= 3u=u")] // The system reports nothing.
    [InlineData("d5 u15", "10d=d 20u=u")]
    [InlineData("d12 u15", "10u= 20u=du")] // A click while one picture was drawn.
    [InlineData("d5 u12 d15 u25", "10d=d 20d=ud 30u=u")] // Released and pressed again.
    [InlineData("d5 u12 d14 u16", "10d=d 20u=udu")]
    [InlineData("d11 u21", "10d=d 20u=u 30u=")] // Reported late each time.
    [InlineData("d5 u9 d13 u25", "10d=d 20d=ud 30u=u")] // Reported before the library notices.
    [InlineData("d11 u13 d15 u17", "10d=d 20u=udu")]
    public void Nothing_that_the_system_tells_is_lost_or_comes_twice(string heard, string looks)
    {
        var history = new ButtonHistory();
        var changes = new List<ButtonChange>();
        foreach (var told in heard.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Note(told[0] == 'd', long.Parse(told[1..], null));
        var wasDown = false;
        foreach (var look in looks.Split(' '))
        {
            var parts = look.Split('=');
            var isDown = parts[0][^1] == 'd';
            history.Take(wasDown, isDown, long.Parse(parts[0][..^1], null), changes);
            wasDown = isDown;
            Assert.Equal(parts[1], string.Concat(changes.Select(static change => change.IsDown ? 'd' : 'u')));
            if (changes.Count > 1) Assert.All(changes, static change => Assert.NotNull(change.Place));
        }

        void Note(bool isDown, long time) => history.Note(new ButtonChange(isDown, new Vector2(time)), time);
    }
}
