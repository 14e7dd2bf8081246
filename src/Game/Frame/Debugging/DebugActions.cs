namespace Quenvell.Game;

/// <summary>The actions of the debug menu, in their order there.</summary>
public sealed class DebugActions(IEnumerable<DebugAction> actions, Injector injector)
{
    /// <summary>The actions by page.</summary>
    public ILookup<string, DebugAction> All { get; } = actions.ToLookup(static action => action.Group);

    public void Run(DebugAction action)
    {
        injector.Inject(action);
        action.Run();
    }
}
