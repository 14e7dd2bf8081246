namespace Corvamere.Engine;

public sealed partial class World
{
    private readonly Commands[] _commands;
    private readonly Commands _spawning;

    /// <summary>Returns the buffer for changes that are made when the tick reaches this point the next time.</summary>
    public Commands Commands(PlaybackPoint at) => _commands[(int)at];

    /// <summary>
    /// Makes all changes that were noted for an entity id. Some of them may be meant for an earlier entity with the same id, and are skipped.
    /// </summary>
    internal void Apply(Commands commands, int first)
    {
        var all = commands.All;
        ref var slot = ref _slots[all[first].Entity.Id];
        if (slot.Archetype is not { } to) return;
        if (all[first].Next == 0)
        {
            if (all[first].Entity.Born == slot.Born) ApplyOnly(commands, all[first], ref slot);
            return;
        }

        var entity = new Entity(all[first].Entity.Id, slot.Born);
        var destroyed = false;
        var i = first;
        do
        {
            ref readonly var command = ref all[i];
            if (command.Entity.Born != slot.Born) continue;
            destroyed = command.Kind == CommandKind.Destroy;
            if (destroyed) break;
            to = command.Kind == CommandKind.Add ? With(to, commands.Values(command.Type)) : Without(to, command.Type);
        } while ((i = all[i].Next) > 0);

        if (destroyed)
        {
            Destroy(entity);
            return;
        }

        Move(ref slot, to);
        i = first;
        do
        {
            ref readonly var command = ref all[i];
            if (command.Kind == CommandKind.Add && command.Entity.Born == slot.Born && to.Column(command.Type) is { } column)
                commands.Values(command.Type).Copy(command.Value, column, slot.Row);
        } while ((i = all[i].Next) > 0);
    }

    /// <summary>Handles a single change, which is the usual case, faster.</summary>
    private void ApplyOnly(Commands commands, in Command command, ref Slot slot)
    {
        switch (command.Kind)
        {
            case CommandKind.Destroy:
                Destroy(command.Entity);
                break;
            case CommandKind.Remove:
                Move(ref slot, Without(slot.Archetype!, command.Type));
                break;
            default:
                var values = commands.Values(command.Type);
                Move(ref slot, With(slot.Archetype!, values));
                values.Copy(command.Value, slot.Archetype!.Column(command.Type)!, slot.Row);
                break;
        }
    }
}
