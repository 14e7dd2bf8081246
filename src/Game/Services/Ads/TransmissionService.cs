namespace Quenvell.Game;

/// <summary>Takes the place of an ad service. Its videos are transmissions, for which the player waits some seconds.</summary>
public sealed class TransmissionService(Templates templates, Scenes scenes, GameTime time, TransmissionService.Settings settings)
{
    /// <summary>Prepares the next transmission. Returns false if there is none.</summary>
    public Task<bool> Load() => Task.FromResult(settings.IsAvailable);

    /// <summary>Pauses the game and shows a transmission. Returns true if the player has waited until its end.</summary>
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
        /// <summary>Duration of a transmission.</summary>
        public double Seconds { get; set; } = 15;

        public bool IsAvailable { get; set; } = true;

        /// <summary>Ends every transmission without a reward, to test how the game handles this.</summary>
        public bool BreaksOff { get; set; }
    }
}
