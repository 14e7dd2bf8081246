/*
 * Fills in its text each time it is enabled, from the version in the remote configuration and the
 * version of the running program. It doesn't close itself: Hide only fires a signal that names
 * this window.
 */
namespace Quenvell.UI;

/// <summary>Tells the player that a newer version is out. A tutorial that starts closes it.</summary>
public sealed class UpdateGameVersionPopupWindowController : SceneComponent
{
    [Content] private readonly Label _text = null!;

    private FirebaseManager _firebaseManager = null!;
    private SignalBus _signalBus = null!;

    public void Init(FirebaseManager firebaseManager, SignalBus signalBus) => (_firebaseManager, _signalBus) = (firebaseManager, signalBus);

    protected override void Enabled()
    {
        var latest = _firebaseManager.GetStringValue(FirebaseRemoteConfigKeys.AndroidGameVersion);
        _text.Text = $"New Update available (version {latest})!\nYour version: {ApplicationUtils.Version}\nYour current game version may be unstable, please update to the latest game version!";
        // WhileEnabled ties the subscription to the enabled state, so there is no matching
        // unsubscribe here.
        _signalBus.Subscribe<TutorialSignal>(Hide, WhileEnabled);
    }

    private void Hide() => _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.UpdateGameVersionPopupWindow });
}
