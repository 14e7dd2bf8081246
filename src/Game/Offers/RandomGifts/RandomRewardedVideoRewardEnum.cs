namespace Quenvell.Game;

public enum RandomRewardedVideoRewardEnum
{
    None = 0,
    QuarkReward = 1,
    TachyonReward = 2,
    NucleonReward = 3,
    ElectronReward = 4,
    HydrogenReward = 5,
    HeliumReward = 6,
    TicketReward = 7,
}
