using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Engine.Tests;

public sealed class HeadlessHostTest : IDisposable
{
    private readonly HeadlessHost _host = new(NullLoggerFactory.Instance);

    [Fact]
    public void An_event_reaches_one_tick_only()
    {
        var seen = new List<int>();
        _host.Give(new InputEvent(InputEventKind.KeyDown, Key.A));
        for (var i = 0; i < 3; i++) _host.Step(() => seen.Add(_host.Events.Length));
        Assert.Equal([1, 0, 0], seen);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c&d=e", true)]
    [InlineData("http://example.org", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("https://name:word@example.org", false)]
    [InlineData("--help", false)]
    public void Only_web_pages_are_opened(string address, bool opens) => Assert.Equal(opens, _host.OpenLink(address));

    [Fact]
    public void Two_games_never_share_their_progress()
    {
        var folder = Path.GetDirectoryName(_host.Folders.Saves)!;
        Assert.Contains(folder, Assert.Throws<IOException>(() => new HeadlessHost(NullLoggerFactory.Instance, folder)).Message);
    }

    public void Dispose() => _host.Dispose();
}
