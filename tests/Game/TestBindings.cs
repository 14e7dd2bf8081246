namespace Quenvell.Tests;

/// <summary>An installer in one line, for a test that puts something of its own into the game.</summary>
public sealed class TestBindings(Action<Bindings> binds) : IBindsInstaller
{
    public void Binds(Bindings bind) => binds(bind);
}
