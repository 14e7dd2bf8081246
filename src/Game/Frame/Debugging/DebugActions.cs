namespace Quenvell.Game;

/// <summary>All that a developer can do to the game, in the order of the menu.</summary>
public sealed class DebugActions(IEnumerable<DebugAction> actions, Injector injector)
{
    /// <summary>By their groups.</summary>
    public ILookup<string, DebugAction> All { get; } = actions.ToLookup(static action => action.Group);

    public void Run(DebugAction action)
    {
        injector.Inject(action);
        action.Run();
    }
}
