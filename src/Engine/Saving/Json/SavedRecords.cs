using System.ComponentModel.DataAnnotations;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>
/// Rules for all classes in saves. Members that only a newer version of the game knows are written back with their record. Numbers are never below zero, and
/// members are never null. A member can have a narrower <see cref="RangeAttribute"/>: numbers are limited to it, and a record with a kind outside the range is
/// kept in the file, but not used; one without a kind is damaged. Coordinates may be negative, but are limited to a range in which the game can calculate.
/// </summary>
internal static class SavedRecords
{
    private const double Farthest = 1e6;

    public static void Shape(JsonTypeInfo record)
    {
        if (record.Kind != JsonTypeInfoKind.Object) return;
        var isPlace = record.Type.Namespace == typeof(Vector3).Namespace;
        if (record.Type.IsValueType && !isPlace) return;
        foreach (var member in record.Properties)
        {
            if (member.Set is not { } set) continue;
            var own = member.AttributeProvider?.GetCustomAttributes(typeof(RangeAttribute), false).Cast<RangeAttribute>().SingleOrDefault();
            var (least, most) = isPlace ? (-Farthest, Farthest) : (0, double.MaxValue);
            if (own is not null) (least, most) = (Number(own.Minimum), Number(own.Maximum));
            member.IsRequired |= own is not null && member.PropertyType.IsEnum;
            member.Set = (owner, value) =>
            {
                if (own is not null && value is Enum kind && (Number(kind) < least || Number(kind) > most))
                    throw new UnknownKindException($"{kind} has no place here.");
                if (value is not null) set(owner, SavedNumbers.Within(value, least, most));
            };
        }

        if (!isPlace) KeepUnknown(record);
    }

    private static void KeepUnknown(JsonTypeInfo record)
    {
        var unknown = record.CreateJsonPropertyInfo(typeof(Dictionary<string, JsonElement>), nameof(UnknownParts));
        unknown.IsExtensionData = true;
        unknown.Get = UnknownParts.Of<Dictionary<string, JsonElement>>;
        unknown.Set = (owner, parts) => UnknownParts.Keep(owner, parts!);
        record.Properties.Add(unknown);
    }

    private static double Number(object value) => Convert.ToDouble(value, CultureInfo.InvariantCulture);
}
