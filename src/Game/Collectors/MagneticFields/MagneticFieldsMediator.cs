namespace Quenvell.Game;

/// <summary>What others may ask of gluon fields. They are named by the owner of their hot spot.</summary>
public sealed class MagneticFieldsMediator(Lazy<MagneticFieldsManager> fields)
{
    /// <inheritdoc cref="MagneticFieldsManager.IsUnlocked"/>
    public bool IsUnlocked() => fields.Value.IsUnlocked;

    /// <summary>Puts into the map what one would take now, stock included; nothing when it is full.</summary>
    public void GetRoom(string field, Dictionary<ResourceTypeEnum, int> room) => fields.Value.GetRoom(field, room);

    /// <summary>Gives one what it has room for, and answers what it took. The rest is still the giver's.</summary>
    public Dictionary<ResourceTypeEnum, int> Feed(string field, Dictionary<ResourceTypeEnum, int> resources) => fields.Value.Feed(field, resources);

    /// <inheritdoc cref="MagneticFieldsManager.RemoveStoragesCount"/>
    public void RemoveStoragesCount(string uid, int count) => fields.Value.RemoveStoragesCount(uid, count);
}
