namespace Quenvell.Game;

/// <summary>Answers questions and orders of other features about gluon fields. A field is identified by its <see cref="HotSpotData.OwnerUID"/>.</summary>
public sealed class MagneticFieldsMediator(MagneticFieldsManager fields, MagneticFieldSupplies supplies)
{
    /// <inheritdoc cref="MagneticFieldsManager.IsUnlocked"/>
    public bool IsUnlocked() => fields.IsUnlocked;

    /// <inheritdoc cref="MagneticFieldSupplies.FeedFromWallet"/>
    public Dictionary<ResourceTypeEnum, int> FeedFromWallet(string field) => supplies.FeedFromWallet(field);

    /// <summary>
    /// Fills <paramref name="room"/> with the amounts that the field can take now, including its stock. The map is empty if the field is full.
    /// </summary>
    public void GetRoom(string field, Dictionary<ResourceTypeEnum, int> room) => supplies.GetRoom(field, room);

    /// <summary>Feeds the field as far as it has room, and returns what was taken. The caller keeps the rest.</summary>
    /// <param name="arrival">Unix time in seconds, if the resources arrived while the game was closed. Null for now.</param>
    public Dictionary<ResourceTypeEnum, int> Feed(string field, Dictionary<ResourceTypeEnum, int> resources, double? arrival = null) =>
        supplies.Feed(field, resources, arrival);

    /// <inheritdoc cref="MagneticFieldsManager.TakeProducts"/>
    public int TakeProducts(string uid, int most) => fields.TakeProducts(uid, most);
}
