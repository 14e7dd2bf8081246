namespace Quenvell.Game;

/// <summary>Takes the place of an ad service. Its videos are calls from the guide about changing topics.</summary>
public sealed class TransmissionService(
    Templates templates, Scenes scenes, GameTime time, GuideTopicsSO topics, GameProgressManager progress, SeededRandom random,
    DevicePreferences preferences, TransmissionService.Settings settings) : IRewardedAdService
{
    public Task<bool> Load() => Task.FromResult(settings.IsAvailable);

    public async Task<bool> Show(AdPresent? present)
    {
        var scale = time.Scale;
        time.Scale = 0;
        var transmission = templates.Create<AdPlaceholderController>("Ads/Transmission.xml", scenes.Root);
        try
        {
            return await transmission.Play(present?.Topic ?? NextTopic(), settings.Seconds, present) && !settings.BreaksOff;
        }
        finally
        {
            transmission.Object.Destroy();
            time.Scale = scale;
        }
    }

    /// <summary>Topics that were told least often come first. The numbers are kept when the game restarts.</summary>
    private GuideTopic NextTopic()
    {
        var epoch = progress.CurrentGameProgressLayer;
        var all = topics.Topics.Where(topic => topic.CompendiumType != CompendiumTypeEnum.None && topic.IsNewsIn(epoch)).ToArray();
        random.Shuffle<GuideTopic>(all);
        var next = all.MinBy(CountTold)!;
        preferences.SetInt(KeyOf(next), CountTold(next) + 1);
        return next;
    }

    private int CountTold(GuideTopic topic) => preferences.GetInt(KeyOf(topic));

    private static string KeyOf(GuideTopic topic) => $"Told{topic.Topic}";

    public sealed class Settings
    {
        /// <summary>Seconds until the player can take the reward.</summary>
        public double Seconds { get; set; } = 3;

        public bool IsAvailable { get; set; } = true;

        /// <summary>Ends every call without a reward, to test how the game handles this.</summary>
        public bool BreaksOff { get; set; }
    }
}
