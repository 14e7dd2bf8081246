namespace Quenvell.Game;

/// <summary>Stores achievements in a file on this machine, where they stay when the player starts a new game. Signing in always succeeds.</summary>
public sealed class LocalGameServices : IGameServices
{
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

    public void ShowAchievements()
    {
        if (_scenes.Root.Find("Achievements") is null)
            _templates.Create<AchievementsView>("GameServices/Achievements.xml", _scenes.Root).Show(_profile.Achievements);
    }

    private sealed class Profile
    {
        public Dictionary<AchievementsTypeEnum, DateTimeOffset> Achievements { get; set; } = [];
    }
}
