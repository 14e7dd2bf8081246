namespace Quenvell.Game;

/// <summary>The reward that makes a delivery worth more to the player than others.</summary>
/// <param name="Least">Smallest amount of the reward.</param>
/// <param name="IsSought">Whether the player comes for this reward.</param>
public readonly record struct WantedPay(ResourceTypeEnum Resource, double Least, bool IsSought)
{
    /// <summary>Smallest share of the missing amount for which the player should fly there.</summary>
    public const double WorthTheWay = 0.1;

    /// <summary>The player can always use tachyons.</summary>
    public static readonly WantedPay Best = new(ResourceTypeEnum.Tachyon, 0, IsSought: false);

    /// <summary>Returns the reward for a player who lacks a resource.</summary>
    public static WantedPay For(ResourceTypeEnum resource, double missing) => new(resource, WorthTheWay * missing, IsSought: true);
}
