namespace Quenvell.Game;

/// <summary>What fields and the gravitons on them ask of each other. Fields are named by the owner of their hot spot.</summary>
public sealed class FieldsMediator
{
    /// <summary>With the gauge above it.</summary>
    private const float GravitonHeight = 16;

    public Func<string, GravitonData?>? GravitonRequested { get; set; }

    public Func<string, Dictionary<ResourceTypeEnum, int>>? RoomRequested { get; set; }

    public Func<string, Dictionary<ResourceTypeEnum, int>, Dictionary<ResourceTypeEnum, int>>? FeedRequested { get; set; }

    /// <summary>The graviton that stands on a field.</summary>
    public GravitonData? GetGravitonOn(string field) => GravitonRequested?.Invoke(field);

    /// <summary>Who gets what lies in a field: a graviton lets the player have none of it.</summary>
    public string GetCollectNote(string field) => GetGravitonOn(field) is null ? "to collect" : "for the graviton";

    /// <summary>Where a billboard stands over a field, so that it hides no graviton.</summary>
    public Vector3 GetTop(HotSpotData field) => GetGravitonOn(field.OwnerUID) is null ? field.Place : field.Place + new Vector3(0, GravitonHeight, 0);

    /// <summary>What a gluon field would take now, stock included; nothing when it is full.</summary>
    public Dictionary<ResourceTypeEnum, int> GetRoom(string field) => RoomRequested?.Invoke(field) ?? [];

    /// <summary>Gives a gluon field what it has room for, and answers what it took. The rest is still the giver's.</summary>
    public Dictionary<ResourceTypeEnum, int> Feed(string field, Dictionary<ResourceTypeEnum, int> resources) => FeedRequested?.Invoke(field, resources) ?? [];
}
