namespace Quenvell.Game;

/// <summary>
/// Keeps achievements and best scores in a file of this machine, where they outlive the game in which they were won. Nobody has to sign in.
/// </summary>
public sealed class LocalGameServices : IGameServices
{
    private const int MostScores = 10;

    private readonly SettingsFile _file;
    private readonly Templates _templates;
    private readonly Scenes _scenes;
    private readonly TimeProvider _clock;
    private readonly Profile _profile;

    public LocalGameServices(HostFolders folders, Templates templates, Scenes scenes, TimeProvider clock, ILogger<LocalGameServices> logger)
    {
        _file = new SettingsFile(Path.Combine(folders.Settings, "profile.json"), logger);
        (_templates, _scenes, _clock) = (templates, scenes, clock);
        _profile = _file.Read<Profile>() ?? new Profile();
    }

    public Task<bool> SignIn(bool asks) => Task.FromResult(true);

    public void UnlockAchievement(AchievementsTypeEnum achievement)
    {
        if (_profile.Achievements.TryAdd(achievement, _clock.GetUtcNow())) _file.Write(_profile);
    }

    public void ReportScore(LeaderboardTypeEnum leaderboard, long points)
    {
        if (!_profile.Scores.TryGetValue(leaderboard, out var scores)) _profile.Scores[leaderboard] = scores = [];
        scores.Add(new LeaderboardScore(points, _clock.GetUtcNow()));
        _profile.Scores[leaderboard] = [.. scores.OrderByDescending(static score => score.Points).Take(MostScores)];
        _file.Write(_profile);
    }

    public IReadOnlyList<LeaderboardScore> GetScores(LeaderboardTypeEnum leaderboard) => _profile.Scores.GetValueOrDefault(leaderboard) ?? [];

    public void ShowAchievements()
    {
        if (_scenes.Root.Find("Achievements") is null) _templates.Create<AchievementsView>("GameServices/Achievements.xml", _scenes.Root).Show(_profile.Achievements);
    }

    private sealed class Profile
    {
        public Dictionary<AchievementsTypeEnum, DateTimeOffset> Achievements { get; set; } = [];

        public Dictionary<LeaderboardTypeEnum, List<LeaderboardScore>> Scores { get; set; } = [];
    }
}
