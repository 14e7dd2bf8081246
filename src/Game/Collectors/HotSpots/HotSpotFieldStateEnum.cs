namespace Quenvell.Game;

/// <summary>What a magnetic field is doing.</summary>
public enum HotSpotFieldStateEnum
{
    DeliveryResources = 0,
    Production = 1,
    CollectProducts = 2,
}
