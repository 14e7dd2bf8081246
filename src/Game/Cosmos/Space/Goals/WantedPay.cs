namespace Quenvell.Game;

/// <summary>What a people has to pay for a delivery that is worth more to the player than others.</summary>
/// <param name="Resource">With what.</param>
/// <param name="Least">So much of it, or more.</param>
public readonly record struct WantedPay(ResourceTypeEnum Resource, double Least)
{
    /// <summary>Who would gather less than this part of what he lacks needn't fly there.</summary>
    public const double WorthTheWay = 0.1;

    /// <summary>The player can always use it.</summary>
    public static readonly WantedPay Best = new(ResourceTypeEnum.Tachyon, 0);

    /// <summary>For whoever is short of something.</summary>
    public static WantedPay For(ResourceTypeEnum resource, double missing) => new(resource, WorthTheWay * missing);
}
