using System.Runtime.CompilerServices;

namespace Corvamere.Engine;

/// <summary>What a record, map or list had in its file and this version of the game has no place for. It lives as long as its owner.</summary>
internal static class UnknownParts
{
    private static readonly ConditionalWeakTable<object, object> Parts = [];

    public static TParts? Of<TParts>(object owner) where TParts : class => Parts.TryGetValue(owner, out var parts) ? (TParts)parts : null;

    /// <summary>Some were kept since the program began.</summary>
    public static bool Exist { get; private set; }

    public static void Keep(object owner, object parts)
    {
        Exist = true;
        Parts.AddOrUpdate(owner, parts);
    }
}
