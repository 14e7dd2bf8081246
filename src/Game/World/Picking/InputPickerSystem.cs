namespace Quenvell.Game.ECS;

public sealed class InputPickerSystemParameters : ISystemParameters
{
    public required Ray Ray { get; init; }

    public required float RayLength { get; init; }
}

/// <summary>Opens the window of the first graviton on a ray. While the HUD's buttons are blocked, nothing opens.</summary>
internal sealed class InputPickerSystem(World world, PlayerHolds holds, SignalBus signalBus)
    : ScenarioSystem<InputPickerSystemParameters>(SystemTypeEnum.InputPickerSystem)
{
    /// <summary>Size of a graviton's body, including the gauge above it.</summary>
    private const float BodyRadius = 11, BodyHeight = 8;

    private readonly Query _gravitons = world.Query<GravitonComponentData, Transform>();

    protected override void Run(InputPickerSystemParameters parameters)
    {
        if (holds.IsHeld(PlayerHoldEnum.Buttons)) return;
        var (first, nearest) = ((GravitonData?)null, parameters.RayLength);
        foreach (var (graviton, place) in _gravitons.Each<GravitonComponentData, Transform>())
        {
            var body = place.Position + new Vector3(0, BodyHeight * place.Scale, 0);
            if (parameters.Ray.Meets(body, BodyRadius * place.Scale) is { } distance && distance <= nearest) (first, nearest) = (graviton.Graviton, distance);
        }

        if (first is not null) signalBus.Fire(GravitonOpenWindowSignal.For(first));
    }
}
