namespace Quenvell.Utils;

/// <summary>How resources are called before the player.</summary>
public static class ResourceNames
{
    /// <summary>"Dark Energy", but "NaCl": a formula has no blanks.</summary>
    public static string Of(ResourceTypeEnum resource) =>
        resource is >= ResourceTypeEnum.H2S and <= ResourceTypeEnum.SeO2 ? $"{resource}" : StringUtils.ToReadableFormatWithSpaces($"{resource}");
}
