using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>What a record or map had in its file and this version of the game has no place for. It lives as long as its owner.</summary>
internal static class UnknownParts
{
    private static readonly ConditionalWeakTable<object, Dictionary<string, JsonElement>> Parts = [];

    public static Dictionary<string, JsonElement>? Of(object owner) => Parts.TryGetValue(owner, out var parts) ? parts : null;

    public static void Keep(object owner, Dictionary<string, JsonElement> parts) => Parts.AddOrUpdate(owner, parts);
}
