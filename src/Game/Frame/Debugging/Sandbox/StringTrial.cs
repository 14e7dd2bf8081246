namespace Quenvell.Game;

/// <summary>Creates cosmic strings without cost and sends particles along them.</summary>
internal sealed class StringTrial(GravitonManager gravitons, ConveyorBeltManager strings, TimeProvider clock, SignalBus signalBus)
{
    private const int Some = 5;

    private static readonly ParticleTypeEnum[] Load =
    [
        .. Enumerable.Repeat(ParticleTypeEnum.Electron, Some),
        .. Enumerable.Repeat(ParticleTypeEnum.None, Some),
        .. Enumerable.Repeat(ParticleTypeEnum.Hydrogen, Some),
    ];

    public static void Bind(Bindings bind, string group)
    {
        bind.Single<StringTrial>();
        bind.Debug<StringTrial>(group, "Strings for all", static trial => trial.CreateConveyor());
        bind.Debug<StringTrial>(group, "Push loads", static trial => trial.Particles());
    }

    private void CreateConveyor()
    {
        foreach (var graviton in gravitons.GravitonDataList)
        {
            if (strings.GetConveyorBeltDataByParentUID(graviton.UID) is null)
                signalBus.Fire(new CreateConveyorBeltSignal { HopperOwnerUID = graviton.UID, ActiveLayer = graviton.ActiveLayer });
        }
    }

    private void Particles()
    {
        foreach (var graviton in gravitons.GravitonDataList)
        {
            signalBus.Fire(new ConveyorBeltOperationSignal
            {
                ConveyorOwnerUID = graviton.UID, OperationType = ConveyorOperationTypeEnum.PushResources, OperationTimestamp = clock.GetUtcNow().UtcDateTime,
                Particles = Load,
            });
        }
    }
}
