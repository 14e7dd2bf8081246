namespace Quenvell.Game;

/// <summary>Raised when the player is back after a pause.</summary>
public sealed class AFKSignal;

/// <summary>Pays the gains of an absence a second time.</summary>
public sealed class ClaimOfflineResourcesSignal
{
    public Dictionary<ResourceTypeEnum, int> OfflineResources = [];
}

/// <summary>Shows what came in while the player was away. All of it is paid already. Negative amounts were used up.</summary>
public sealed class OpenOfflineRewardsWindowSignal() : WindowSignal(WindowTypeEnum.OfflineRewardsWindow)
{
    /// <summary>Number of fields on which a tachyon waits.</summary>
    public int GravityFieldOfflineTachyonResources;

    /// <summary>What gravitons sent home over their cosmic strings.</summary>
    public Dictionary<ResourceTypeEnum, int> GravitonOfflineResources = [];

    /// <summary>The content of gravitons without a cosmic string.</summary>
    public Dictionary<ResourceTypeEnum, int> GravitonOfflineStorageResources = [];

    public OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, int>> ProducerOfflineResources = [];

    /// <summary>Seconds of the absence that count.</summary>
    public int Time;

    internal IEnumerable<Dictionary<ResourceTypeEnum, int>> Sources =>
        [GravitonOfflineResources, GravitonOfflineStorageResources, .. ProducerOfflineResources.Values];
}
