namespace Quenvell.UI;

/// <summary>Tells the player that a newer version is available. The window closes when a lesson starts.</summary>
public sealed class UpdateGameVersionPopupWindowController : SceneComponent
{
    [Content] private readonly Label _text = null!;

    private FirebaseManager _firebaseManager = null!;
    private TutorialManager _tutorials = null!;
    private SignalBus _signalBus = null!;

    public void Init(FirebaseManager firebaseManager, TutorialManager tutorials, SignalBus signalBus) =>
        (_firebaseManager, _tutorials, _signalBus) = (firebaseManager, tutorials, signalBus);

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
