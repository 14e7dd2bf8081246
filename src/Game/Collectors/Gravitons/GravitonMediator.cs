namespace Quenvell.Game;

/// <summary>Answers questions about the gravitons on fields. A field is identified by its <see cref="HotSpotData.OwnerUID"/>.</summary>
public sealed class GravitonMediator(Lazy<GravitonManager> gravitons)
{
    /// <summary>Height of a graviton with the gauge above it.</summary>
    private const float GravitonHeight = 16;

    /// <summary>Returns the graviton on this field, or null.</summary>
    public GravitonData? GetGravitonOn(string field) => gravitons.Value.GetGravitonDataByParentGUID(field);

    /// <summary>Returns how much the player can collect there now. A graviton gives only what it has stored, and nothing if it has a cosmic string.</summary>
    public int CountCatch(HotSpotData field) => GetGravitonOn(field.OwnerUID) switch
    {
        null => field.ParticlesRemainToCollect,
        { HasConveyorBelt: true } => 0,
        var graviton => graviton.CountStored(),
    };

    /// <summary>Returns whether the player must empty the graviton before it can collect more.</summary>
    public bool IsFull(string field) =>
        GetGravitonOn(field) is { HasConveyorBelt: false } graviton && graviton.CountStored() >= graviton.StorageCapacity;

    /// <summary>Returns the top of the field and its graviton, so that the billboard of the field hides neither.</summary>
    public Vector3 GetTop(HotSpotData field) => GetGravitonOn(field.OwnerUID) is null ? field.Place : field.Place + new Vector3(0, GravitonHeight, 0);
}
