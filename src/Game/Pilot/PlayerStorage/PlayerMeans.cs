namespace Quenvell.Game;

/// <summary>Compares prices with what the player has: in their wallet now, and in total once they have brought home what they carry.</summary>
public sealed class PlayerMeans(ResourcesMediator wallet, PlayerStorageManager storage)
{
    public double Count(ResourceTypeEnum resource) => wallet.ReturnResourceValue(resource);

    public double CountOnceHome(ResourceTypeEnum resource) => wallet.ReturnResourceValue(resource) + storage.GainAtHome(resource);

    public PriceCover Cover<TAmount>(IReadOnlyDictionary<ResourceTypeEnum, TAmount> price) where TAmount : INumber<TAmount>
    {
        var (wanted, owned, ownedOnceHome) = (0, 0, 0);
        foreach (var (resource, cost) in price)
        {
            var amount = double.CreateSaturating(cost);
            if (amount <= 0) continue;
            wanted++;
            if (Count(resource) >= amount) owned++;
            if (CountOnceHome(resource) >= amount) ownedOnceHome++;
        }

        return new PriceCover(wanted, owned, ownedOnceHome);
    }
}

/// <summary>How much of a price the player has.</summary>
/// <param name="Wanted">Number of resources in the price.</param>
/// <param name="Owned">Number of resources of which the wallet has enough.</param>
/// <param name="OwnedOnceHome">The same number after the player has unloaded.</param>
public readonly record struct PriceCover(int Wanted, int Owned, int OwnedOnceHome)
{
    public bool HasAll => Owned == Wanted;

    public bool HasAllOnceHome => OwnedOnceHome == Wanted;
}
