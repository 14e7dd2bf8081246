namespace Quenvell.Utils;

/// <summary>Creates unique ids for objects in the world.</summary>
public static class StringGenerator
{
    public static string GenerateStringGUID() => Guid.NewGuid().ToString();
}
