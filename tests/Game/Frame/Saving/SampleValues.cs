/*
 * Builds test values by reflection, driven by one counter that grows with each request for a type.
 * Create tries the simple types first, then arrays and generic collections, and finally fills an
 * object field by field, calling itself for the parts. A type that contains itself would therefore
 * never end.
 */
using System.Collections;
using System.ComponentModel.DataAnnotations;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Quenvell.Tests;

/// <summary>Creates a value of any type with all fields set, to different values if possible.</summary>
internal sealed class SampleValues
{
    private static readonly DateTime Start = new(2031, 1, 2, 3, 4, 5, DateTimeKind.Utc);

    private int _count;

    public object Create(Type type)
    {
        _count++;
        if (Nullable.GetUnderlyingType(type) is { } inner) return Create(inner);
        if (type == typeof(string)) return $"text {_count}";
        if (type == typeof(bool)) return true;
        if (type == typeof(DateTime)) return Start.AddDays(_count);
        // With three values, a count of 4 picks index 1; an enum without values gives its zero.
        if (type.IsEnum) return Enum.GetValues(type) is { Length: > 0 } values ? values.GetValue(_count % values.Length)! : Activator.CreateInstance(type)!;
        if (type.IsPrimitive) return Convert.ChangeType(_count + (type == typeof(float) || type == typeof(double) ? 0.5 : 0), type, null);
        // The array itself takes a count, so an int[] requested first becomes [2, 3].
        if (type.IsArray) return Fill(Array.CreateInstance(type.GetElementType()!, 2));
        if (type.IsGenericType && typeof(IEnumerable).IsAssignableFrom(type)) return Collect(type);
        // No constructor or initializer runs, so a type needs no parameterless constructor; the
        // loop sets the fields instead, also in a boxed struct.
        var made = RuntimeHelpers.GetUninitializedObject(type);
        foreach (var field in FieldsOf(type)) field.SetValue(made, Create(field));
        return made;
    }

    /// <summary>A value outside its range would be corrected when it is loaded.</summary>
    private object Create(FieldInfo field)
    {
        var value = Create(field.FieldType);
        if (field.GetCustomAttribute<RangeAttribute>() is not { } range || range.IsValid(Convert.ToInt32(value, null))) return value;
        // With a range from 1 to 5, a 7 becomes 1. ChangeType cannot turn a number into an enum,
        // hence ToObject.
        return field.FieldType.IsEnum ? Enum.ToObject(field.FieldType, range.Minimum) : Convert.ChangeType(range.Minimum, field.FieldType, null);
    }

    private static FieldInfo[] FieldsOf(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);

    private Array Fill(Array array)
    {
        for (var i = 0; i < array.Length; i++) array.SetValue(Create(array.GetType().GetElementType()!), i);
        return array;
    }

    private object Collect(Type type)
    {
        var collection = Activator.CreateInstance(type)!;
        var items = type.GetGenericArguments();
        var add = type.GetMethod(items.Length > 1 ? "set_Item" : "Add", items)!; // The same key may be created twice.
        // A dictionary with bool keys ends with one entry, since Create returns true for each key.
        for (var i = 0; i < 3; i++) add.Invoke(collection, [.. items.Select(Create)]);
        return collection;
    }
}
