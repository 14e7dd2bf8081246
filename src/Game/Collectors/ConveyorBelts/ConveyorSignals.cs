namespace Quenvell.Game;

/// <summary>Sent after the player has built a cosmic string.</summary>
public sealed class CreateCosmicStringSignal;

/// <summary>Builds a cosmic string for a graviton.</summary>
public sealed class CreateConveyorBeltSignal
{
    public string HopperOwnerUID = "";

    public LayerTypeEnum ActiveLayer;
}

/// <summary>Connects a graviton with its new cosmic string.</summary>
public sealed class AttachConveyorBeltToGravitonSignal
{
    public string GravitonUID = "";

    public string ConveyorUID = "";
}

/// <summary>Sends a load from a graviton to the wallet, or from the wallet to the field of the graviton.</summary>
public sealed class ConveyorBeltOperationSignal
{
    /// <summary>UID of the graviton.</summary>
    public string ConveyorOwnerUID = "";

    public ConveyorOperationTypeEnum OperationType;

    /// <summary>The time in UTC at which the load sets out.</summary>
    public DateTime OperationTimestamp;

    public ParticleTypeEnum[] Particles = [];
}
