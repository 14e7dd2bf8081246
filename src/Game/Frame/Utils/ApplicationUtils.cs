/*
 * Compares dotted version numbers part by part, as integers, to tell whether an announced version
 * is newer than the assembly's own, which is read once and cut at the first "+".
 */
using System.Globalization;
using System.Reflection;

namespace Quenvell.Utils;

/// <summary>The version of the game.</summary>
public static class ApplicationUtils
{
    /// <summary>The running version, such as "0.9.1420".</summary>
    public static string Version { get; } =
        typeof(ApplicationUtils).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[0] ?? "";

    /// <summary>Whether the given version is newer than the running one. Returns false for an invalid version.</summary>
    public static bool CheckIfNewApplicationVersion(string gameVersion) => CheckIfNewApplicationVersion(gameVersion, Version);

    internal static bool CheckIfNewApplicationVersion(string gameVersion, string runningVersion)
    {
        if (Parse(gameVersion) is not { } announced || Parse(runningVersion) is not { } running) return false;
        for (var i = 0; i < Math.Max(announced.Length, running.Length); i++)
        {
            // A missing part counts as 0, so "1.2" equals "1.2.0". Parsed parts are never
            // negative, so the subtraction can't overflow.
            var difference = announced.ElementAtOrDefault(i) - running.ElementAtOrDefault(i);
            if (difference != 0) return difference > 0;
        }

        return false;
    }

    private static int[]? Parse(string version)
    {
        var parts = version.Split('.');
        var numbers = new int[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            // Only plain digits pass. A sign, a space, an empty part or a number beyond int makes
            // the whole version invalid.
            if (!int.TryParse(parts[i], NumberStyles.None, CultureInfo.InvariantCulture, out numbers[i])) return null;
        }

        return numbers;
    }
}
