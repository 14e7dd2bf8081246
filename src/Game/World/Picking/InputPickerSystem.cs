namespace Quenvell.Game.ECS;

/// <summary>Where the player has clicked.</summary>
public sealed class InputPickerSystemParameters : ISystemParameters
{
    public required Ray Ray { get; init; }

    public required float RayLength { get; init; }
}

/// <summary>Lets the first object under a click answer. Where there is none, nothing happens.</summary>
internal sealed class InputPickerSystem(Picker picker, SignalBus signalBus)
    : ScenarioSystem<InputPickerSystemParameters>(SystemTypeEnum.InputPickerSystem)
{
    protected override void Run(InputPickerSystemParameters parameters) => picker.Find(parameters.Ray, parameters.RayLength)?.Answer(signalBus);
}
