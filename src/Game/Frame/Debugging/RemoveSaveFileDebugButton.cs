namespace Quenvell.UI;

/// <summary>Deletes the saved game and closes the program, so that the next start begins a new game.</summary>
public sealed class RemoveSaveFileDebugButton : WidgetComponent<Button>
{
    private const double SecondsToQuit = 2;

    private SaveManager _saveManager = null!;
    private IHost _host = null!;
    private Waits _waits = null!;
    private ILogger<RemoveSaveFileDebugButton> _logger = null!;

    public void Init(SaveManager saveManager, IHost host, Waits waits, ILogger<RemoveSaveFileDebugButton> logger) =>
        (_saveManager, _host, _waits, _logger) = (saveManager, host, waits, logger);

    protected override void Created() => Widget.Clicked += () => _waits.Start(NukeSaveFile);

    private async Task NukeSaveFile()
    {
        _logger.LogInformation("Cleaning save file");
        _saveManager.DeleteGame();
        await _waits.Seconds(SecondsToQuit, Object.Lifetime);
        _logger.LogInformation("Quitting app");
        _host.Close();
    }
}
