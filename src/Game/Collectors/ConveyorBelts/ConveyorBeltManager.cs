using System.Globalization;

namespace Quenvell.Game;

/// <summary>
/// Builds the cosmic strings and transports loads over them: home to the wallet, or from the wallet to the field of a graviton. Loads on their way are saved,
/// so that each arrives exactly once.
/// </summary>
public sealed class ConveyorBeltManager(
    SaveManager saveManager, ShownConveyorBelts shown, ConveyorBeltCargo cargo, TimeProvider clock, TimeManager timers, SignalBus signalBus,
    Lifetime lifetime, ILogger<ConveyorBeltManager> logger)
    : ConveyorBeltSavableObject(saveManager), IInitializable
{
    private const double SecondsOutOfSight = 3;

    /// <summary>Prefix of the names of delivery timers. The id of the packet follows.</summary>
    private const string TimerName = nameof(SaveKeysEnum.ConveyorBeltManager);

    public void Initialize()
    {
        signalBus.Subscribe<CreateConveyorBeltSignal>(OnBuild, lifetime);
        signalBus.Subscribe<ConveyorBeltOperationSignal>(OnOperation, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(OnLayerChanged, lifetime);
        LoadFields();
        foreach (var packet in ConveyorBeltResourcesPackets)
        {
            if (!timers.HasTimer(NameOfTimer(packet), CompletedActionTypeEnum.ConveyorBeltDelivery))
                StartDelivery(packet, Math.Max(0, SecondsUntil(packet.DeliveryTime)));
        }
    }

    private static string NameOfTimer(ConveyorBeltResourcesPacket packet) => string.Create(CultureInfo.InvariantCulture, $"{TimerName}{packet.ID}");

    private double SecondsUntil(DateTime moment) => (moment - clock.GetUtcNow().UtcDateTime).TotalSeconds;

    private void OnBuild(CreateConveyorBeltSignal signal)
    {
        var belt = new ConveyorBeltData { UID = StringGenerator.GenerateStringGUID(), ParentUID = signal.HopperOwnerUID, ActiveLayer = signal.ActiveLayer };
        AddConveyorBelt(belt);
        shown.Add(belt);
        signalBus.Fire(new AttachConveyorBeltToGravitonSignal { GravitonUID = belt.ParentUID, ConveyorUID = belt.UID });
        signalBus.Fire<CreateCosmicStringSignal>();
    }

    private void OnLayerChanged()
    {
        shown.Clear();
        foreach (var belt in ConveyorBeltDataList) shown.Add(belt);
        foreach (var packet in ConveyorBeltResourcesPackets) shown.Load(packet, SecondsUntil(packet.DeliveryTime));
    }

    private void OnOperation(ConveyorBeltOperationSignal signal)
    {
        if (GetConveyorBeltDataByParentUID(signal.ConveyorOwnerUID) is not { } belt)
        {
            logger.LogWarning("[ConveyorBelt] Operation called with invalid Conveyor Owner UID: {Owner}", signal.ConveyorOwnerUID);
            return;
        }

        var isPull = signal.OperationType == ConveyorOperationTypeEnum.PullResources;
        if (!isPull && signal.OperationType != ConveyorOperationTypeEnum.PushResources) return;
        var particles = Array.FindAll(signal.Particles, cargo.IsKnown);
        if (particles.Length == 0 || (isPull && !cargo.TryTake(particles))) return;
        var seconds = shown.Find(belt.UID)?.TravelTime ?? SecondsOutOfSight;
        var packet = new ConveyorBeltResourcesPacket
        {
            IsPullRequest = isPull,
            ParentUID = belt.UID,
            ReceiverUID = isPull ? signal.ConveyorOwnerUID : "",
            DeliveryTime = signal.OperationTimestamp.AddSeconds(seconds),
            Particles = particles,
        };
        AddResourcesPacket(packet);
        StartDelivery(packet, seconds);
        shown.Load(packet, SecondsUntil(packet.DeliveryTime));
    }

    private void StartDelivery(ConveyorBeltResourcesPacket packet, double seconds) => signalBus.Fire(new RegisterTimeSignal
    {
        UID = NameOfTimer(packet),
        Id = CompletedActionTypeEnum.ConveyorBeltDelivery,
        Duration = seconds,
    });

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.ConveyorBeltDelivery || !signal.GUID.StartsWith(TimerName, StringComparison.Ordinal)) return;
        if (!int.TryParse(signal.GUID.AsSpan(TimerName.Length), CultureInfo.InvariantCulture, out var id) || TakeResourcesPacket(id) is not { } packet) return;
        if (packet.IsPullRequest) cargo.Feed(packet.ReceiverUID, packet.Particles, signal.Ended);
        else cargo.BringHome(packet.Particles, signal.Ended);
    }
}
