namespace Quenvell.Game.ECS;

/// <summary>Where the player has clicked.</summary>
public sealed class InputPickerSystemParameters : ISystemParameters
{
    public required Ray Ray { get; init; }

    public required float RayLength { get; init; }
}

/// <summary>Lets the first object under a click answer. Where there is none, nothing happens.</summary>
internal sealed class InputPickerSystem(World world, IEnumerable<Pickable> pickables, PlayerHolds holds, SignalBus signalBus)
    : ScenarioSystem<InputPickerSystemParameters>(SystemTypeEnum.InputPickerSystem)
{
    private readonly Pickable[] _pickables = [.. pickables];

    protected override void Run(InputPickerSystemParameters parameters)
    {
        var (length, answer) = (parameters.RayLength, (Action<SignalBus>?)null);
        foreach (var pickable in _pickables)
        {
            if (pickable.OpensWindow && holds.IsHeld(PlayerHoldEnum.Buttons)) continue;
            if (pickable.Find(world, parameters.Ray, length) is { } found) (length, answer) = found;
        }

        answer?.Invoke(signalBus);
    }
}
