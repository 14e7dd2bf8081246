namespace Quenvell.Game;

/// <summary>Stands in for an ad service: its videos are calls of the guide's, each about something else.</summary>
public sealed class TransmissionService(
    Templates templates, Scenes scenes, GameTime time, GuideTopicsSO topics, GameProgressManager progress, SeededRandom random,
    TransmissionService.Settings settings) : IRewardedAdService
{
    private readonly Queue<GuideTopic> _untold = [];

    public Task<bool> Load() => Task.FromResult(settings.IsAvailable);

    public async Task<bool> Show(AdPresent? present)
    {
        var scale = time.Scale;
        time.Scale = 0;
        var transmission = templates.Create<AdPlaceholderController>("Ads/Transmission.xml", scenes.Root);
        try
        {
            return await transmission.Play(NextTopic(), settings.Seconds, present) && !settings.BreaksOff;
        }
        finally
        {
            transmission.Object.Destroy();
            time.Scale = scale;
        }
    }

    private GuideTopic NextTopic()
    {
        if (_untold.Count == 0)
        {
            var epoch = progress.CurrentGameProgressLayer;
            var all = topics.Topics.Where(topic => topic.CompendiumType != CompendiumTypeEnum.None && topic.IsNewsIn(epoch)).ToArray();
            random.Shuffle<GuideTopic>(all);
            foreach (var topic in all) _untold.Enqueue(topic);
        }

        return _untold.Dequeue();
    }

    public sealed class Settings
    {
        /// <summary>Until the present is there.</summary>
        public double Seconds { get; set; } = 3;

        public bool IsAvailable { get; set; } = true;

        /// <summary>Lets every transmission end without a reward, to see how the game takes it.</summary>
        public bool BreaksOff { get; set; }
    }
}
