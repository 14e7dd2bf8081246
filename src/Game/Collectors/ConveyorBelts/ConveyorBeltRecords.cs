namespace Quenvell.Data;

/// <summary>A conveyor belt that the player has built.</summary>
public sealed class ConveyorBeltData
{
    public string UID = "";

    /// <summary>The graviton it starts from.</summary>
    public string ParentUID = "";

    public LayerTypeEnum ActiveLayer;
}

/// <summary>A load on its way over a conveyor belt.</summary>
public sealed class ConveyorBeltResourcesPacket
{
    public int ID;

    /// <summary>It comes from the wallet, which has paid for it.</summary>
    public bool IsPullRequest;

    /// <summary>The belt.</summary>
    public string ParentUID = "";

    /// <summary>The graviton that it is for; empty on the way to the wallet.</summary>
    public string ReceiverUID = "";

    public DateTime DeliveryTime;

    public ParticleTypeEnum[] Particles = [];
}
