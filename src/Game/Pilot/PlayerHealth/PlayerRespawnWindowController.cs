namespace Quenvell.UI;

/// <summary>Lets a dead player choose how he comes back: without his load, or with it for a video or a tachyon.</summary>
public sealed class PlayerRespawnWindowController : SceneComponent
{
    [Content] private readonly Button _respawnPlayerButton = null!;
    [Content] private readonly AdButton _respawnPlayerButtonAds = null!;
    [Content] private readonly PriceButton _premiumTachyonButton = null!;

    private PlayerHealthManager _health = null!;
    private ResourcesMediator _resources = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlayerHealthManager health, ResourcesMediator resources, SignalBus signalBus) =>
        (_health, _resources, _signalBus) = (health, resources, signalBus);

    protected override void Created()
    {
        _respawnPlayerButton.Clicked += () => Return(false);
        (_respawnPlayerButtonAds.Requester, _respawnPlayerButtonAds.RewardSound) = (AdRequesterEnum.PlayerRespawn, AudioClipTypeEnum.None);
        _respawnPlayerButtonAds.Rewarded += () => Return(true);
        _premiumTachyonButton.Clicked += () =>
        {
            if (_health.IsDead && _resources.TryPay(ResourceTypeEnum.Tachyon, 1)) Return(true);
        };
    }

    protected override void Enabled() => _premiumTachyonButton.Show(ResourceTypeEnum.Tachyon, 1);

    /// <summary>A video may end after he has come back in another way.</summary>
    private void Return(bool premium)
    {
        if (!_health.IsDead) return;
        _signalBus.Fire(new PlayerRespawnSignal { Premium = premium });
        _signalBus.Fire(new PlayerRespawnWindowSignal { WindowType = WindowTypeEnum.PlayerRespawnWindow });
    }
}
