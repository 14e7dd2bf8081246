namespace Quenvell.Game;

/// <summary>Calculates how much of their work producers can do, if they live on each other's products and on what the wallet holds.</summary>
internal static class Supplies
{
    private const int Rounds = 30;

    /// <param name="producers">What each producer would make and use up.</param>
    /// <param name="reserve">Returns how much of a resource there is besides, for the same time.</param>
    /// <returns>The possible share of each producer's work, from 0 to 1, in the same order.</returns>
    public static double[] Share(IReadOnlyList<IAutomationEvaluationReturnData> producers, Func<ResourceTypeEnum, double> reserve)
    {
        var shares = Enumerable.Repeat(1d, producers.Count).ToArray();
        var made = new Dictionary<ResourceTypeEnum, double>();
        var used = new Dictionary<ResourceTypeEnum, double>();
        for (var round = 0; round < Rounds; round++)
        {
            made.Clear();
            used.Clear();
            for (var i = 0; i < shares.Length; i++)
            {
                foreach (var (resource, amount) in producers[i].ProductionResources) CollectionUtils.AddValueToResources(made, resource, amount * shares[i]);
                foreach (var (resource, amount) in producers[i].RequiredResources) CollectionUtils.AddValueToResources(used, resource, amount * shares[i]);
            }

            for (var i = 0; i < shares.Length; i++) shares[i] = Math.Min(1, shares[i] * LeastCovered(producers[i]));
        }

        return shares;

        // May be above 1, so that a producer that was held back too much in an earlier round gets more again.
        double LeastCovered(IAutomationEvaluationReturnData producer)
        {
            var least = double.MaxValue;
            foreach (var resource in producer.RequiredResources.Keys) least = Math.Min(least, Covered(resource));
            return least == double.MaxValue ? 1 : least;
        }

        double Covered(ResourceTypeEnum resource) => used[resource] > 0 ? (made.GetValueOrDefault(resource) + reserve(resource)) / used[resource] : 1;
    }
}
