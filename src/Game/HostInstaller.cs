/*
 * Binds objects that exist already, taken from the host and the options, so that features can ask
 * for them by type.
 */
namespace Quenvell.Game;

/// <summary>Hands the host's devices to the features.</summary>
internal sealed class HostInstaller(IHost host, GameOptions options) : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Given(host);
        bind.Given(host.Stage);
        bind.Given(host.Folders);
        // The type argument is needed because inference would pick SaveFolder instead of the
        // interface.
        bind.Given<ISaveFiles>(new SaveFolder(host.Folders.Saves));
        bind.Given(options);
        bind.Given(options.Beginning);
    }
}
