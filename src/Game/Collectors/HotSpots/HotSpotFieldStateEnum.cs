namespace Quenvell.Game;

/// <summary>The state of a gluon field.</summary>
public enum HotSpotFieldStateEnum
{
    DeliveryResources = 0,
    Production = 1,
    CollectProducts = 2,
}
