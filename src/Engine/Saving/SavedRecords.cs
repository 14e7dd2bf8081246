using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>
/// What holds for all classes that lie in saves. Members that only a newer version of the game knows go back into the file with
/// their record. No level, amount or time is below zero, and nothing that belongs to a record is ever missing. Structs are left
/// as they are, since places may lie on either side of zero.
/// </summary>
internal static class SavedRecords
{
    public static void Shape(JsonTypeInfo record)
    {
        if (record.Kind != JsonTypeInfoKind.Object || record.Type.IsValueType) return;
        foreach (var member in record.Properties)
        {
            if (member.Set is { } set) member.Set = (owner, value) => SetSound(set, owner, value);
        }

        var unknown = record.CreateJsonPropertyInfo(typeof(Dictionary<string, JsonElement>), nameof(UnknownParts));
        unknown.IsExtensionData = true;
        unknown.Get = UnknownParts.Of;
        unknown.Set = (owner, parts) => UnknownParts.Keep(owner, (Dictionary<string, JsonElement>)parts!);
        record.Properties.Add(unknown);
    }

    private static void SetSound(Action<object, object?> set, object owner, object? value)
    {
        if (value is not null) set(owner, SavedNumbers.AtLeast(value, 0));
    }
}
