namespace Quenvell.Utils;

/// <summary>Makes the names by which world objects know each other.</summary>
public static class StringGenerator
{
    public static string GenerateStringGUID() => Guid.NewGuid().ToString();
}
