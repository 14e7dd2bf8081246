namespace Quenvell.Game;

/// <summary>The player has built a conveyor belt.</summary>
public sealed class CreateCosmicStringSignal;

/// <summary>Builds a conveyor belt for a graviton.</summary>
public sealed class CreateConveyorBeltSignal
{
    public string HopperOwnerUID = "";

    public LayerTypeEnum ActiveLayer;
}

/// <summary>A graviton has got its conveyor belt.</summary>
public sealed class AttachConveyorBeltToGravitonSignal
{
    public string GravitonUID = "";

    public string ConveyorUID = "";
}

/// <summary>Sends a load home from a graviton, or has one brought to it out of the wallet.</summary>
public sealed class ConveyorBeltOperationSignal
{
    /// <summary>The graviton.</summary>
    public string ConveyorOwnerUID = "";

    public ConveyorOperationTypeEnum OperationType;

    /// <summary>When it sets out.</summary>
    public DateTime OperationTimestamp;

    public ParticleTypeEnum[] Particles = [];
}

/// <summary>Takes missions forward that ask for better conveyor belts. Only developers send it so far: no belt can be improved.</summary>
public sealed class UpgradeConveyorBeltSignal;
