namespace Quenvell.UI;

/// <summary>The bin at the entry of a letter.</summary>
public sealed class MailPreview : SceneComponent
{
    [Content] private readonly Button _deleteMailButton = null!;

    /// <summary>Called when the player deletes the letter.</summary>
    public Action? Deleted { get; set; }

    protected override void Created() => _deleteMailButton.Clicked += () => Deleted?.Invoke();
}
