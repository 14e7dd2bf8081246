namespace Quenvell.UI;

/// <summary>The window after the pilot's death. The player returns without the load, or keeps it for a video or a tachyon.</summary>
public sealed class PlayerRespawnWindowController : SceneComponent
{
    [Content] private readonly Button _respawnPlayerButton = null!;
    [Content] private readonly AdButton _respawnPlayerButtonAds = null!;
    [Content] private readonly PriceButton _premiumTachyonButton = null!;

    [Service] private readonly PlayerHealthManager _health = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _respawnPlayerButton.Clicked += () => Return(premium: false);
        _respawnPlayerButtonAds.Requester = AdRequesterEnum.PlayerRespawn;
        _respawnPlayerButtonAds.RewardSound = AudioClipTypeEnum.None;
        _respawnPlayerButtonAds.Rewarded += () => Return(premium: true);
        _premiumTachyonButton.Clicked += () =>
        {
            if (_health.IsDead && _wallet.TryPay(ResourceTypeEnum.Tachyon, 1)) Return(premium: true);
        };
    }

    /// <summary>The player must answer here before they can use the HUD again.</summary>
    protected override void Enabled()
    {
        _holds.Take(this, PlayerHoldEnum.Buttons, WhileEnabled);
        _premiumTachyonButton.Show(ResourceTypeEnum.Tachyon, 1);
    }

    /// <summary>Ignores a video that ends after the player has already returned.</summary>
    private void Return(bool premium)
    {
        if (!_health.IsDead) return;
        _signalBus.Fire(new PlayerRespawnSignal { Premium = premium });
        _signalBus.Fire(new PlayerRespawnWindowSignal { State = false });
    }
}
