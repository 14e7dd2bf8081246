using System.Text.Json;

namespace Quenvell.Game;

/// <summary>
/// Keeps achievements and best scores in a file of this machine, where they outlive the game in which they were won. Nobody has to sign in.
/// </summary>
public sealed class LocalGameServices : IGameServices
{
    private const int MostScores = 10;

    private readonly string _file;
    private readonly Templates _templates;
    private readonly Scenes _scenes;
    private readonly TimeProvider _clock;
    private readonly ILogger<LocalGameServices> _logger;
    private readonly Profile _profile;

    public LocalGameServices(HostFolders folders, Templates templates, Scenes scenes, TimeProvider clock, ILogger<LocalGameServices> logger)
    {
        _file = Path.Combine(folders.Settings, "profile.json");
        (_templates, _scenes, _clock, _logger) = (templates, scenes, clock, logger);
        _profile = Load();
    }

    public Task<bool> SignIn(bool asks) => Task.FromResult(true);

    public void UnlockAchievement(AchievementsTypeEnum achievement)
    {
        if (_profile.Achievements.TryAdd(achievement, _clock.GetUtcNow())) Save();
    }

    public void ReportScore(LeaderboardTypeEnum leaderboard, long points)
    {
        if (!_profile.Scores.TryGetValue(leaderboard, out var scores)) _profile.Scores[leaderboard] = scores = [];
        scores.Add(new LeaderboardScore(points, _clock.GetUtcNow()));
        _profile.Scores[leaderboard] = [.. scores.OrderByDescending(static score => score.Points).Take(MostScores)];
        Save();
    }

    public IReadOnlyList<LeaderboardScore> GetScores(LeaderboardTypeEnum leaderboard) => _profile.Scores.GetValueOrDefault(leaderboard) ?? [];

    public void ShowAchievements()
    {
        if (_scenes.Root.Find("Achievements") is null) _templates.Create<AchievementsView>("GameServices/Achievements.xml", _scenes.Root).Show(_profile.Achievements);
    }

    private Profile Load()
    {
        try
        {
            if (File.Exists(_file)) return JsonSerializer.Deserialize<Profile>(File.ReadAllText(_file)) ?? new Profile();
        }
        catch (JsonException exception)
        {
            _logger.LogWarning("The player's profile can't be read and is set aside: {Reason}", exception.Message);
            File.Move(_file, _file + ".unread", overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            _logger.LogWarning("The player's profile can't be read: {Reason}", exception.Message);
        }

        return new Profile();
    }

    private void Save()
    {
        try
        {
            File.WriteAllText(_file + ".new", JsonSerializer.Serialize(_profile));
            File.Move(_file + ".new", _file, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            _logger.LogWarning("The player's profile was not saved: {Reason}", exception.Message);
        }
    }

    private sealed class Profile
    {
        public Dictionary<AchievementsTypeEnum, DateTimeOffset> Achievements { get; set; } = [];

        public Dictionary<LeaderboardTypeEnum, List<LeaderboardScore>> Scores { get; set; } = [];
    }
}
