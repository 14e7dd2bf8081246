namespace Quenvell.Game;

/// <summary>Shows a message over everything else while saving fails. After the start it also tells the player if some progress was lost.</summary>
public sealed class SaveTroubleNotice(SaveManager saveManager, GameTime time, Scenes scenes, Waits waits) : ITickable
{
    public const string Scene = "SaveTrouble";

    private const double SecondsToTellOfLoss = 30;

    private bool _isShown;

    public string? Text =>
        saveManager.Trouble is { } reason ? $"Your progress can't be saved: {reason}. The game keeps trying."
        : saveManager.HasLost && time.Elapsed < SecondsToTellOfLoss
            ? "Some of your progress is missing or damaged. What can't be read is kept beside your saves."
        : null;

    public void Tick()
    {
        if (Text is not null == _isShown) return;
        _isShown = !_isShown;
        if (_isShown) waits.Start(() => scenes.Load(Scene));
        else scenes.Unload(Scene);
    }
}
