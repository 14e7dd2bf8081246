namespace Quenvell.Tests;

/// <summary>An installer in one line, for a test that replaces something in the game.</summary>
public sealed class TestBindings(Action<Bindings> binds) : IBindsInstaller
{
    public void Binds(Bindings bind) => binds(bind);
}
