namespace Quenvell.Game;

/// <summary>Stands in for an ad service: its videos are calls of the guide's, each about something else until he has told all.</summary>
public sealed class TransmissionService(
    SaveManager saveManager, Templates templates, Scenes scenes, GameTime time, GuideTopicsSO topics, GameProgressManager progress, SeededRandom random,
    TransmissionService.Settings settings)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.TransmissionService), IRewardedAdService, IInitializable
{
    [SaveField] private List<string> _told = [];

    public void Initialize() => LoadFields();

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
        var epoch = progress.CurrentGameProgressLayer;
        var all = topics.Topics.FindAll(topic => topic.CompendiumType != CompendiumTypeEnum.None && topic.IsNewsIn(epoch));
        if (all.TrueForAll(topic => _told.Contains(topic.Topic))) _told.Clear();
        var next = random.Pick(all.FindAll(topic => !_told.Contains(topic.Topic)));
        _told.Add(next.Topic);
        SaveFields(forceImmediateWrite: false);
        return next;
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
