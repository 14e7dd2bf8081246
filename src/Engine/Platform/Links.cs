using System.Diagnostics;

namespace Corvamere.Engine;

internal static class Links
{
    public static bool IsSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps && uri.UserInfo.Length == 0;

    /// <summary>Opens an https address. The address is passed as a single argument, so that no part of it can be read as a command.</summary>
    public static bool Open(string address, ILogger logger)
    {
        if (!IsSafe(address))
        {
            logger.LogWarning("Only https addresses are opened, not {Address}.", address);
            return false;
        }

        var uri = new Uri(address).AbsoluteUri;
        var start = OperatingSystem.IsWindows() ? new ProcessStartInfo(uri) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open") { ArgumentList = { uri } };
        try
        {
            using var process = Process.Start(start);
            return true;
        }
        catch (System.ComponentModel.Win32Exception exception)
        {
            logger.LogWarning("No browser could be opened: {Reason}", exception.Message);
            return false;
        }
    }
}
