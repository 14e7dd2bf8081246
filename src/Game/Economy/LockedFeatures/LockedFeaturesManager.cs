namespace Quenvell.Game;

/// <summary>Remembers which buttons are unlocked, and answers their questions.</summary>
public sealed class LockedFeaturesManager(SaveManager saveManager, SignalBus signalBus, Lifetime lifetime, NewGameSO newGame)
    : SavableObject(saveManager, SaveFileEnum.LockedFeatures, SaveKeysEnum.LockedFeaturesManager), IInitializable
{
    [SaveField] private Dictionary<UITypeEnum, bool> _unlockedFeatures = newGame.UnlockedFeatures.ToDictionary(feature => feature, _ => true);

    public void Initialize()
    {
        LoadFields();
        SaveFields(forceImmediateWrite: false);
        signalBus.Subscribe<CheckLockFeatureSignal>(OnCheckLockFeature, lifetime);
        signalBus.Subscribe<FeaturesUnlockedDuringTutorialSignal>(OnFeaturesUnlocked, lifetime);
    }

    /// <summary>A feature that is checked for the first time is saved as locked.</summary>
    public bool CheckIfFeatureIsUnlocked(UITypeEnum feature)
    {
        if (_unlockedFeatures.TryAdd(feature, false)) SaveFields(forceImmediateWrite: false);
        return _unlockedFeatures[feature];
    }

    public void ChangeFeatureLockState(UITypeEnum feature, bool isUnlocked)
    {
        _unlockedFeatures[feature] = isUnlocked;
        SaveFields(forceImmediateWrite: true);
    }

    private void OnCheckLockFeature(CheckLockFeatureSignal signal) =>
        signalBus.Fire(new UnlockFeatureSignal { FeatureType = signal.UIType, IsUnlocked = CheckIfFeatureIsUnlocked(signal.UIType) });

    private void OnFeaturesUnlocked(FeaturesUnlockedDuringTutorialSignal signal)
    {
        foreach (var feature in signal.UnlockedFeatures)
        {
            ChangeFeatureLockState(feature, true);
            signalBus.Fire(new UnlockFeatureSignal { FeatureType = feature, IsUnlocked = true });
        }
    }
}
