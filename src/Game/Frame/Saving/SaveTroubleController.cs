namespace Quenvell.Main;

/// <summary>Says why nothing can be saved.</summary>
public sealed class SaveTroubleController : SceneComponent
{
    [Content] private readonly Label _reason = null!;

    private SaveManager _saveManager = null!;

    public void Init(SaveManager saveManager) => _saveManager = saveManager;

    protected override void Enabled() => _reason.Text = $"Your progress can't be saved: {_saveManager.Trouble}. The game keeps trying.";
}
