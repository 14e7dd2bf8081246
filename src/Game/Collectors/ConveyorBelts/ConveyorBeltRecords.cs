namespace Quenvell.Data;

/// <summary>A cosmic string that the player has built.</summary>
public sealed class ConveyorBeltData
{
    public string UID = "";

    /// <summary>UID of the graviton at which the string starts.</summary>
    public string ParentUID = "";

    public LayerTypeEnum ActiveLayer;
}

/// <summary>A load on its way over a cosmic string.</summary>
public sealed class ConveyorBeltResourcesPacket
{
    public int ID;

    /// <summary>Whether the load travels from the wallet to the field of a graviton. The wallet has already paid for the load.</summary>
    public bool IsPullRequest;

    /// <summary>UID of the cosmic string.</summary>
    public string ParentUID = "";

    /// <summary>UID of the graviton that receives the load. Empty if the load goes to the wallet.</summary>
    public string ReceiverUID = "";

    public DateTime DeliveryTime;

    public ParticleTypeEnum[] Particles = [];
}
