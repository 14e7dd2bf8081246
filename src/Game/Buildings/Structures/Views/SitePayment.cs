namespace Quenvell.Game;

/// <summary>Follows how a building site is paid, so that the player sees what their resources do there.</summary>
internal sealed class SitePayment(
    StructureTypeEnum structure, StructureManager structures, PriceProgress progress, SiteDelivery delivery, Tweens tweens, GameTime time, Lifetime lifetime)
{
    private const double SecondsToRise = 1.2;
    private const float SecondsToInvite = 0.25f;

    private int _delivered = -1;

    /// <summary>What the site still needs. Each delivery replaces this dictionary.</summary>
    public Dictionary<ResourceTypeEnum, int> Missing { get; private set; } = [];

    /// <summary>Whether the price is covered, but the building isn't finished yet.</summary>
    public bool IsWhole { get; private set; }

    /// <summary>The visible part of the price that is paid, from 0 to 1.</summary>
    public float Paid { get; private set; }

    /// <summary>How much of the price the player could have paid, including what is paid, from 0 to 1.</summary>
    public float AtHand { get; private set; }

    /// <summary>How strongly the site invites the player to stay, from 0 to 1.</summary>
    public float Invites { get; private set; }

    /// <summary>Game time in seconds.</summary>
    public double LastPaidAt { get; private set; } = double.NegativeInfinity;

    /// <summary>Must be called each tick while the site is there. Returns whether a payment has just covered the price.</summary>
    /// <param name="resources">What was delivered so far.</param>
    public bool Follow(Dictionary<ResourceTypeEnum, int> resources, Vector3 place)
    {
        if (progress.Count(structure) is { } price) AtHand = AtHand.Toward((float)price.Reach / price.Target, time.Delta / (float)SecondsToRise);
        Invites = Invites.Toward(delivery.Invites(place) ? 1 : 0, time.Delta / SecondsToInvite);
        var before = _delivered;
        _delivered = 0;
        foreach (var (_, amount) in resources) _delivered += amount;
        if (_delivered == before) return false;
        Show(resources, isNew: before >= 0);
        return IsWhole;
    }

    /// <summary>Called when the site is gone. When the player comes back, everything that is paid by then is shown at once.</summary>
    public void Forget() => _delivered = -1;

    /// <summary>Called when the building is finished.</summary>
    public void End() => IsWhole = false;

    /// <summary>Earlier payments are shown at once when the player arrives. New ones rise gradually.</summary>
    private void Show(Dictionary<ResourceTypeEnum, int> resources, bool isNew)
    {
        var costs = structures.GetStructureResources(structure);
        Missing = structures.GetMissing(structure, resources);
        IsWhole = Missing.Values.All(static missing => missing <= 0);
        var paid = (float)costs.Average(cost => (double)resources.GetValueOrDefault(cost.Key) / cost.Value);
        if (!isNew)
        {
            Paid = paid;
            return;
        }

        LastPaidAt = time.Elapsed;
        tweens.Value(Paid, paid, SecondsToRise, value => Paid = value, lifetime).Eased(Ease.CubicOut);
    }
}
