namespace Quenvell.Game;

/// <summary>An action in the debug menu. Features add their own with <see cref="DebugBindings"/>.</summary>
public abstract class DebugAction(string group, string text)
{
    /// <summary>The page of the menu that contains the action.</summary>
    public string Group => group;

    public string Text => text;

    public abstract void Run();
}

internal sealed class DebugAction<TService>(string group, string text, Action<TService> run) : DebugAction(group, text)
{
    private TService _service = default!;

    public void Init(TService service) => _service = service;

    public override void Run() => run(_service);
}
