namespace Corvamere.Engine;

internal enum CommandKind : byte
{
    Add,
    Remove,
    Destroy,
}

/// <summary>A noted change. <see cref="Next"/> is the index of the entity's next command, or 0 for the last one.</summary>
internal struct Command
{
    public Entity Entity;
    public int Type, Value, Next;
    public CommandKind Kind;
    public bool First;
}
