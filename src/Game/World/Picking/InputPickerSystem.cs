namespace Quenvell.Game.ECS;

/// <summary>Where the player has clicked.</summary>
public sealed class InputPickerSystemParameters : ISystemParameters
{
    public required Ray Ray { get; init; }

    public required float RayLength { get; init; }
}

/// <summary>Lets the first object under a click answer. Where there is none, the player flies to the ground there.</summary>
internal sealed class InputPickerSystem(Picker picker, SignalBus signalBus)
    : ScenarioSystem<InputPickerSystemParameters>(SystemTypeEnum.InputPickerSystem)
{
    protected override void Run(InputPickerSystemParameters parameters)
    {
        if (picker.Find(parameters.Ray, parameters.RayLength) is { } picked) picked.Answer(signalBus);
        else if (parameters.Ray.AtHeight(0) is { } ground) signalBus.Fire(new PlaceClickSignal(ground, IsGround: true));
    }
}
