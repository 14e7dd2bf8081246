namespace Quenvell.UI;

/// <summary>Deletes the saved game and closes the program, so that the next start begins a new game.</summary>
public sealed class RemoveSaveFileDebugButton : WidgetComponent<Button>
{
    private const double SecondsToQuit = 2;

    [Service] private readonly SaveManager _saveManager = null!;
    [Service] private readonly IHost _host = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly ILogger<RemoveSaveFileDebugButton> _logger = null!;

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
