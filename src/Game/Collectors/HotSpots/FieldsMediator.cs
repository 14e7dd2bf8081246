namespace Quenvell.Game;

/// <summary>What fields and the gravitons on them ask of each other. Fields are named by the owner of their hot spot.</summary>
public sealed class FieldsMediator
{
    public Func<string, GravitonData?>? GravitonRequested { get; set; }

    public Func<string, Dictionary<ResourceTypeEnum, int>>? RoomRequested { get; set; }

    public Func<string, Dictionary<ResourceTypeEnum, int>, Dictionary<ResourceTypeEnum, int>>? FeedRequested { get; set; }

    /// <summary>The graviton that stands on a field.</summary>
    public GravitonData? GetGravitonOn(string field) => GravitonRequested?.Invoke(field);

    /// <summary>What a gluon field would take now, stock included; nothing when it is full.</summary>
    public Dictionary<ResourceTypeEnum, int> GetRoom(string field) => RoomRequested?.Invoke(field) ?? [];

    /// <summary>Gives a gluon field what it has room for, and answers what it took. The rest is still the giver's.</summary>
    public Dictionary<ResourceTypeEnum, int> Feed(string field, Dictionary<ResourceTypeEnum, int> resources) => FeedRequested?.Invoke(field, resources) ?? [];
}
