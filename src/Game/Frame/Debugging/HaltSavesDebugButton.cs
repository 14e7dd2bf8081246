namespace Quenvell.UI;

/// <summary>Stops all saving until the next press or the next start of the game.</summary>
public sealed class HaltSavesDebugButton : WidgetComponent<Button>
{
    [Content] private readonly Label _text = null!;

    [Service] private readonly SaveManager _saveManager = null!;

    protected override void Created() => Widget.Clicked += HaltSaving;

    protected override void Enabled() => UpdateText();

    private void HaltSaving()
    {
        _saveManager.SetSavingHalted(!_saveManager.IsSavingHalted);
        UpdateText();
    }

    private void UpdateText() => _text.Text = _saveManager.IsSavingHalted ? "Halt save: true" : "Halt save: false";
}
