namespace Quenvell.Game;

/// <summary>Answers questions and orders of other features about gluon fields. A field is identified by its <see cref="HotSpotData.OwnerUID"/>.</summary>
public sealed class MagneticFieldsMediator(Lazy<MagneticFieldsManager> fields)
{
    /// <inheritdoc cref="MagneticFieldsManager.IsUnlocked"/>
    public bool IsUnlocked() => fields.Value.IsUnlocked;

    /// <inheritdoc cref="MagneticFieldsManager.NeedsFeeding"/>
    public bool NeedsFeeding(string field) => fields.Value.NeedsFeeding(field);

    /// <inheritdoc cref="MagneticFieldsManager.CanFeed"/>
    public bool CanFeed(string field) => fields.Value.CanFeed(field);

    /// <summary>
    /// Fills <paramref name="room"/> with the amounts that the field can take now, including its stock. The map is empty if the field is full.
    /// </summary>
    public void GetRoom(string field, Dictionary<ResourceTypeEnum, int> room) => fields.Value.GetRoom(field, room);

    /// <summary>Feeds the field as far as it has room, and returns what was taken. The caller keeps the rest.</summary>
    public Dictionary<ResourceTypeEnum, int> Feed(string field, Dictionary<ResourceTypeEnum, int> resources) => fields.Value.Feed(field, resources);

    /// <inheritdoc cref="MagneticFieldsManager.RemoveStoragesCount"/>
    public void RemoveStoragesCount(string uid, int count) => fields.Value.RemoveStoragesCount(uid, count);
}
