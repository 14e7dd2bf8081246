namespace Quenvell.Game;

/// <summary>Something that a developer can do to the game with one press. Features add theirs with <see cref="DebugBindings"/>.</summary>
public abstract class DebugAction(string group, string text)
{
    /// <summary>Where in the menu it stands.</summary>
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
