namespace Quenvell.UI;

/// <summary>Tells the player that a newer version is available. The window closes when a lesson starts.</summary>
public sealed class UpdateGameVersionPopupWindowController : SceneComponent
{
    [Content] private readonly Label _text = null!;

    [Service] private readonly FirebaseManager _firebaseManager = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly SignalBus _signalBus = null!;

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
