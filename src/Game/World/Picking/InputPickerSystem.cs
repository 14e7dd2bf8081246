namespace Quenvell.Game.ECS;

public sealed class InputPickerSystemParameters : ISystemParameters
{
    public required Ray Ray { get; init; }

    public required float RayLength { get; init; }
}

/// <summary>Answers a click with the first object under it.</summary>
internal sealed class InputPickerSystem(Picker picker, SignalBus signalBus)
    : ScenarioSystem<InputPickerSystemParameters>(SystemTypeEnum.InputPickerSystem)
{
    protected override void Run(InputPickerSystemParameters parameters)
    {
        if (picker.Find(parameters.Ray, parameters.RayLength) is { } picked) picked.Answer(signalBus);
    }
}
