namespace Quenvell.UI;

/// <summary>Tells the player that a newer version is available. The window closes when a lesson starts.</summary>
public sealed class UpdateGameVersionPopupWindowController : SceneComponent
{
    [Content] private readonly Label _text = null!;
    [Content] private readonly Button _updateButton = null!;

    [Service] private readonly FirebaseManager _firebaseManager = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly IHost _host = null!;

    /// <summary>The page with the newest version, which the button opens. Must begin with https. If empty, the button only closes the window.</summary>
    public string StorePage { get; set; } = "";

    protected override void Created() => _updateButton.Clicked += () =>
    {
        if (StorePage.Length > 0) _host.OpenLink(StorePage);
        Hide();
    };

    protected override void Enabled()
    {
        _signalBus.Subscribe<TutorialSignal>(Hide, WhileEnabled);
        if (_tutorials.IsTutorialStarted) return;
        var latest = _firebaseManager.GetStringValue(FirebaseRemoteConfigKeys.AndroidGameVersion);
        _text.Text = $"New Update available (version {latest})!\nYour version: {ApplicationUtils.Version}\n"
            + "Your current game version may be unstable, please update to the latest game version!";
    }

    private void Hide() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.UpdateGameVersionPopupWindow));
}
