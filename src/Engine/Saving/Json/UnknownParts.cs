using System.Runtime.CompilerServices;

namespace Corvamere.Engine;

/// <summary>
/// Parts of a record, map or list in a file that this version of the game doesn't know. They are kept as long as the object to which they belong.
/// </summary>
public static class UnknownParts
{
    private static readonly ConditionalWeakTable<object, object> Parts = [];

    internal static TParts? Of<TParts>(object owner) where TParts : class => Parts.TryGetValue(owner, out var parts) ? (TParts)parts : null;

    /// <summary>Whether any unknown parts were found since the program started.</summary>
    internal static bool Exist { get; private set; }

    /// <summary>Returns whether a newer version of the game has stored something in this record, map or list.</summary>
    public static bool AreIn(object owner) => Parts.TryGetValue(owner, out _);

    internal static void Keep(object owner, object parts)
    {
        Exist = true;
        Parts.AddOrUpdate(owner, parts);
    }
}
