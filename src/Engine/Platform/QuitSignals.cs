using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// Ends the game in an orderly way, so that it saves, when the system or a terminal asks the program to quit, or when the terminal is closed.
/// </summary>
internal sealed class QuitSignals(Action quit) : IDisposable
{
    private readonly PosixSignalRegistration[] _signals = [Catch(PosixSignal.SIGTERM, quit), Catch(PosixSignal.SIGINT, quit), Catch(PosixSignal.SIGHUP, quit)];

    public void Dispose()
    {
        foreach (var signal in _signals) signal.Dispose();
    }

    private static PosixSignalRegistration Catch(PosixSignal signal, Action quit) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        quit();
    });
}
