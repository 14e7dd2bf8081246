using System.Collections;
using System.Collections.Immutable;
using System.Reflection;
using System.Text;
using System.Text.Json.Nodes;

namespace Quenvell.Tests;

/// <summary>Save files of which one is lost, or one value makes no sense.</summary>
/// <param name="IsKept">Whether the value is a kind that a newer version may know, so that it must still be there after the next save.</param>
internal sealed record SavedNonsense(string Name, bool IsKept, ImmutableDictionary<string, byte[]> Files)
{
    private const string UnknownKind = "987654";

    private static readonly Dictionary<string, Type> Fields = typeof(SavableObject).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(SavableObject))).SelectMany(SavableObject.FieldsOf)
        .DistinctBy(static field => field.Name).ToDictionary(static field => field.Name, static field => field.FieldType);

    /// <summary>The unknown kind as it is written in a file.</summary>
    public static ReadOnlySpan<byte> Unknown => "987654"u8;

    /// <summary>Returns the saves without each of the files, and with several absurd values for each kind of value in them.</summary>
    public static IEnumerable<SavedNonsense> Of(ImmutableDictionary<string, byte[]> files)
    {
        foreach (var (file, content) in files.Where(static file => file.Key.EndsWith(".dat", StringComparison.Ordinal)))
        {
            yield return new SavedNonsense($"{file} lost", false, files.Remove(file).Remove(file + ".bak"));
            var root = JsonNode.Parse(content)!.AsObject();
            root.Remove("checksum");
            foreach (var alike in root.SelectMany(LeavesOfField).GroupBy(static leaf => leaf.Place).ToList())
            {
                var type = alike.First().Type;
                // One unknown name or kind must not harm the other records. A wrong number is worst if all records have it.
                var nodes = alike.Select(static leaf => leaf.Node).Take(type.IsEnum || type == typeof(string) ? 1 : int.MaxValue).ToArray();
                foreach (var nonsense in NonsenseOf(type))
                {
                    var text = Replace(root, nodes, nonsense);
                    var isKept = nonsense == UnknownKind && alike.Key.Contains('*', StringComparison.Ordinal);
                    yield return new SavedNonsense($"{file} {alike.Key} = {nonsense}", isKept, files.SetItem(file, text).SetItem(file + ".bak", text));
                }
            }
        }
    }

    /// <summary>Returns the text with these nodes replaced, and then restores the nodes.</summary>
    private static byte[] Replace(JsonObject root, JsonNode[] nodes, string nonsense)
    {
        var instead = Array.ConvertAll(nodes, _ => JsonNode.Parse(nonsense)!);
        foreach (var (node, other) in nodes.Zip(instead)) node.ReplaceWith(other);
        var text = Encoding.UTF8.GetBytes(root.ToJsonString());
        foreach (var (node, other) in nodes.Zip(instead)) other.ReplaceWith(node);
        return text;
    }

    private static IEnumerable<(string Place, Type Type, JsonNode Node)> LeavesOfField(KeyValuePair<string, JsonNode?> field) =>
        Fields.TryGetValue(field.Key[Math.Max(0, field.Key.IndexOf('_', StringComparison.Ordinal))..], out var type)
            ? Leaves(field.Value, type, field.Key)
            : [];

    private static IEnumerable<(string Place, Type Type, JsonNode Node)> Leaves(JsonNode? node, Type type, string place)
    {
        var items = type.IsArray ? [type.GetElementType()!] : typeof(IEnumerable).IsAssignableFrom(type) ? type.GetGenericArguments() : [];
        return node switch
        {
            null => [],
            JsonArray list => list.SelectMany(item => Leaves(items.Length == 2 ? item!["Value"] : item, items[^1], place + "/*")),
            JsonObject map when items.Length == 2 => map.SelectMany(item => Leaves(item.Value, items[1], place + "/*")),
            JsonObject record => record.SelectMany(part => Leaves(part.Value, TypeOf(type, part.Key), $"{place}/{part.Key}")),
            _ => [(place, type, node)],
        };
    }

    private static Type TypeOf(Type record, string member) =>
        record.GetField(member, BindingFlags.Instance | BindingFlags.Public)?.FieldType ?? record.GetProperty(member)!.PropertyType;

    private static string[] NonsenseOf(Type type) =>
        type.IsEnum ? [UnknownKind, $"{(int)Enum.GetValues(type).GetValue(0)!}", "\"no kind\""]
        : type == typeof(string) ? ["\"nonsense\""]
        : type == typeof(DateTime) ? ["\"0001-01-01T00:00:00Z\"", "\"9999-12-31T23:59:59.9999999Z\""]
        : type == typeof(int) ? ["2147483647"]
        : type == typeof(long) ? ["9223372036854775807"]
        : type == typeof(float) ? ["3.4e38"]
        : type == typeof(double) ? ["1.7e308"]
        : [];
}
