using System.Globalization;
using System.Reflection;

namespace Corvamere.Engine;

/// <summary>Converts attributes to the types of settings. Supports any type with a static method <c>Parse(string, IFormatProvider)</c>.</summary>
internal static class ValueParser
{
    public static object Parse(string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return text;
        if (type.IsEnum) return Enum.Parse(type, text);
        if (type == typeof(Vector2)) return Vector(text, 2, static numbers => new Vector2(numbers));
        if (type == typeof(Vector3)) return Vector(text, 3, static numbers => new Vector3(numbers));
        if (type == typeof(Vector4)) return Vector(text, 4, static numbers => new Vector4(numbers));
        if (type.IsArray) return List(text, type.GetElementType()!);
        if (typeof(IConvertible).IsAssignableFrom(type)) return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        return ParseOf(type).Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text, CultureInfo.InvariantCulture], null)!;
    }

    /// <summary>Returns the numbers in a text such as "8 16".</summary>
    public static float[] Numbers(string text) =>
        [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static part => float.Parse(part, CultureInfo.InvariantCulture))];

    private static T Vector<T>(string text, int length, Func<float[], T> make)
    {
        var numbers = Numbers(text);
        if (numbers.Length == 1) numbers = [.. Enumerable.Repeat(numbers[0], length)];
        return numbers.Length == length ? make(numbers) : throw new FormatException();
    }

    private static Array List(string text, Type type)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var list = Array.CreateInstance(type, parts.Length);
        for (var i = 0; i < parts.Length; i++) list.SetValue(Parse(parts[i], type), i);
        return list;
    }

    private static MethodInfo ParseOf(Type type) =>
        type.GetMethod("Parse", BindingFlags.Static | BindingFlags.Public, [typeof(string), typeof(IFormatProvider)])
        ?? throw new FormatException($"{type.Name} can't be written in content");
}
