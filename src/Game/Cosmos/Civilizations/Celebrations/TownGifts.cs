namespace Quenvell.Game;

/// <summary>
/// Shows what a town has given to the player for its new stage. The gift is paid with the delivery, so the player loses nothing if they don't open the box.
/// </summary>
public sealed class TownGifts(
    Celebrations celebrations, CivilizationMediator civilizations, TownStages stages, FloatingTexts texts, AssetsManager assets, SignalBus signalBus,
    Lifetime lifetime) : IInitializable
{
    public void Initialize() => signalBus.Subscribe<TownGiftClickSignal>(OnClick, lifetime);

    /// <summary>
    /// Returns the seconds since the celebration of the gift began. Null if the town has no gift, or the player has opened it. While a ring rises, the player
    /// only watches and couldn't open a box.
    /// </summary>
    public float? SecondsAt(string uid) =>
        celebrations.Feast is { IsGreat: true, IsGiftOpen: false } feast && feast.SecondsAt(uid) is { } seconds
        && civilizations.GetDataFromSave(uid) is { } town && !stages.HasRing(town) && stages.GiftOf(town).Count > 0 ? seconds : null;

    private void OnClick(TownGiftClickSignal click)
    {
        celebrations.Feast.IsGiftOpen = true;
        var gift = stages.GiftOf(civilizations.GetDataFromSave(click.UID)!);
        foreach (var (resource, amount) in gift) texts.ShowLarge($"+{NumberUtils.ToShortScale(amount)}", click.Place, assets.GetIcon(resource));
        signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, Place = click.Place });
        signalBus.Fire(new UIFXPlayRewardSignal { Resources = gift.Keys, Place = click.Place });
        signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
    }
}
