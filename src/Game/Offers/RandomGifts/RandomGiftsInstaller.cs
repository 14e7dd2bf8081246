namespace Quenvell.Game;

public sealed class RandomGiftsInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<RandomRewardedVideoRewardsSO>("RandomGifts/RandomRewardedVideoRewardsSO");
        bind.Single<RewardedVideoManager>();
        bind.Hud(HudPlaceEnum.Status, "RandomGifts/RewardedVideoWindow.xml", order: 90);
        bind.Debug(
            "Offers", "Random gift",
            static () => new SpeedUpTimeSignal { Guid = RewardedVideoWindowController.Timer, Id = CompletedActionTypeEnum.RandomRewardedVideoCounter });
    }
}
