namespace Quenvell.Tests;

/// <summary>Changes the player's wallet in tests.</summary>
internal static class WalletVerbs
{
    public static void Pay(this PlayedGame game, ResourceTypeEnum resource, double amount) => game.Fire(ResourceSignal.Add(resource, amount));

    public static double Owned(this PlayedGame game, ResourceTypeEnum resource) => game.Get<ResourcesMediator>().ReturnResourceValue(resource);
}
