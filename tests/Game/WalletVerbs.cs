/*
 * Gives tests short calls to fill and read the player's wallet. Payments are fired as one
 * ResourceSignal for each resource, so they take the game's own signal path instead of writing to
 * the wallet directly.
 */
namespace Quenvell.Tests;

/// <summary>Changes the player's wallet in tests.</summary>
internal static class WalletVerbs
{
    /// <summary>
    /// Adds to the balance and does not replace it: paying 60 and then 40 covers a price of 100.
    /// </summary>
    public static void Pay(this PlayedGame game, ResourceTypeEnum resource, double amount) => game.Fire(ResourceSignal.Add(resource, amount));

    public static void Pay(this PlayedGame game, IEnumerable<KeyValuePair<ResourceTypeEnum, int>> resources) =>
        game.Pay(CollectionUtils.ToAmounts(resources));

    public static void Pay(this PlayedGame game, IReadOnlyDictionary<ResourceTypeEnum, double> resources)
    {
        foreach (var (resource, amount) in resources) game.Pay(resource, amount);
    }

    /// <summary>Pays the same amount of each resource.</summary>
    public static void PayEach(this PlayedGame game, double amount, params ReadOnlySpan<ResourceTypeEnum> resources)
    {
        foreach (var resource in resources) game.Pay(resource, amount);
    }

    public static double Owned(this PlayedGame game, ResourceTypeEnum resource) => game.Get<ResourcesMediator>().ReturnResourceValue(resource);
}
