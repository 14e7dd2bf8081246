namespace Corvamere.Engine;

internal enum CommandKind : byte
{
    Add,
    Remove,
    Destroy,
}

/// <summary>A noted change. Those of one entity are chained through <see cref="Next"/>, 0 being the end.</summary>
internal struct Command
{
    public Entity Entity;
    public int Type, Value, Next;
    public CommandKind Kind;
    public bool First;
}
