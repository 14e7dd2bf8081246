namespace Quenvell.Game;

public enum AdTypeEnum
{
    None = 0,
    Interstitial = 1,
    RewardedVideo = 2,
}
