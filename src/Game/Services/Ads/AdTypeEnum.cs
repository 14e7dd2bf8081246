namespace Quenvell.Game;

/// <summary>The kinds of advertisement.</summary>
public enum AdTypeEnum
{
    None = 0,
    Interstitial = 1,
    RewardedVideo = 2,
}
