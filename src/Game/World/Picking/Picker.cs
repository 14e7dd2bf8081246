namespace Quenvell.Game.ECS;

/// <summary>Finds the first object on a ray that would react to a click now.</summary>
internal sealed class Picker(World world, IEnumerable<Pickable> pickables, PlayerHolds holds)
{
    private readonly Pickable[] _pickables = [.. pickables];

    public Picked? Find(Ray ray, float length)
    {
        Picked? first = null;
        foreach (var pickable in _pickables)
        {
            if (pickable.OpensWindow && holds.IsHeld(PlayerHoldEnum.Buttons)) continue;
            if (pickable.Find(world, ray, first?.Distance ?? length) is { } found) first = found;
        }

        return first;
    }
}
