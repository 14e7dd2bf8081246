namespace Quenvell.Game;

/// <summary>Manages the capsules in the wallet. Opening one removes it and pays its rewards, or does neither.</summary>
public sealed class SchrodingerCapsuleManager(
    SchrodingerCapsuleConfigurationListSO configuration, ResourcesMediator wallet, SignalBus signalBus, Lifetime lifetime,
    ILogger<SchrodingerCapsuleManager> logger)
    : IInitializable
{
    private readonly ResourceTypeEnum[] _capsuleTypes =
        [.. Enum.GetValues<ResourceTypeEnum>().Where(type =>
            $"{type}".StartsWith(configuration.SchrodingerCapsuleResourceSearchKeyword, StringComparison.Ordinal))];

    /// <summary>The kind of capsule that the player last asked to open.</summary>
    public ResourceTypeEnum CurrentCapsuleType { get; private set; }

    /// <summary>Number of capsules of all kinds.</summary>
    public double Count => _capsuleTypes.Sum(wallet.ReturnResourceValue);

    public void Initialize() => signalBus.Subscribe<OpenSchrodingerCapsuleSignal>(OnOpen, lifetime);

    /// <summary>Returns a kind of capsule that the player has, the given one if possible, or <see cref="ResourceTypeEnum.None"/>.</summary>
    public ResourceTypeEnum GetFirstAvailableCapsule(ResourceTypeEnum firstTry = ResourceTypeEnum.None) =>
        IsOwned(firstTry) ? firstTry : _capsuleTypes.FirstOrDefault(IsOwned);

    /// <summary>Returns false and changes nothing if the player has no such capsule.</summary>
    public bool TryOpen(ResourceTypeEnum capsule, IReadOnlyList<BaseDropRewardData> drops)
    {
        if (drops.Count == 0 || !_capsuleTypes.Contains(capsule) || !wallet.TryPay(capsule, 1)) return false;
        foreach (var drop in drops) Pay(drop);
        signalBus.Fire(new SchrodingerCapsuleOperationSignal(CollectionOperationTypeEnum.Remove, capsule, 1));
        return true;
    }

    private bool IsOwned(ResourceTypeEnum capsule) => _capsuleTypes.Contains(capsule) && wallet.CheckIfPlayerHasRequiredResource(capsule, 1);

    private void OnOpen(OpenSchrodingerCapsuleSignal signal)
    {
        var capsule = GetFirstAvailableCapsule(signal.SchrodingerCapsuleType);
        if (capsule == ResourceTypeEnum.None) return;
        CurrentCapsuleType = capsule;
        signalBus.Fire(new SchrodingerCapsuleSceneSignal { State = true });
    }

    private void Pay(BaseDropRewardData drop)
    {
        switch (drop)
        {
            case ResourceDropRewardData resource:
                signalBus.Fire(ResourceSignal.Add(resource.ResourceType, resource.Count));
                logger.LogInformation("A capsule held {Count} {Resource}", resource.Count, resource.ResourceType);
                break;
            case BlueprintDropRewardData blueprint:
                signalBus.Fire(new BlueprintUnlockSignal(blueprint.BlueprintType));
                logger.LogInformation("A capsule held the blueprint {Blueprint}", blueprint.BlueprintType);
                break;
        }
    }
}
