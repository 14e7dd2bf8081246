namespace Quenvell.Game;

/// <summary>Stands in for an ad service: its videos are transmissions of this game's own.</summary>
public sealed class TransmissionService(Templates templates, Scenes scenes, GameTime time, TransmissionService.Settings settings) : IRewardedAdService
{
    public Task<bool> Load() => Task.FromResult(settings.IsAvailable);

    public async Task<bool> Show()
    {
        var scale = time.Scale;
        time.Scale = 0;
        var transmission = templates.Create<AdPlaceholderController>("Ads/Transmission.xml", scenes.Root);
        try
        {
            return await transmission.Play(settings.Seconds) && !settings.BreaksOff;
        }
        finally
        {
            transmission.Object.Destroy();
            time.Scale = scale;
        }
    }

    public sealed class Settings
    {
        /// <summary>How long a transmission takes.</summary>
        public double Seconds { get; set; } = 5;

        public bool IsAvailable { get; set; } = true;

        /// <summary>Lets every transmission end without a reward, to see how the game takes it.</summary>
        public bool BreaksOff { get; set; }
    }
}
