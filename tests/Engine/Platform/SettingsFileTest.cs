namespace Corvamere.Engine.Tests;

public sealed class SettingsFileTest : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("settings-").FullName;
    private readonly RecordedLog _log = new();

    private string Place => Path.Combine(_folder, "choices.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void If_writing_fails_the_previous_settings_remain()
    {
        var file = new SettingsFile(Place, _log);
        Assert.Null(file.Read<string>());
        file.Write("dark");
        Directory.CreateDirectory(Place + ".new");
        file.Write("light");
        Assert.Equal("dark", file.Read<string>());
        Assert.Single(_log.Warnings);
    }

    [Theory]
    [InlineData("[\"dark")]
    [InlineData("[\"dark\", null]")]
    public void A_copy_of_an_unreadable_settings_file_is_kept(string content)
    {
        File.WriteAllText(Place, content);
        Assert.Null(new SettingsFile(Place, _log).Read<List<string>>());
        Assert.Equal(content, File.ReadAllText(Place + ".unread"));
    }
}
