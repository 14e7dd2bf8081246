namespace Quenvell.Game;

/// <summary>Asks whether a feature is unlocked. The answer is an <see cref="UnlockFeatureSignal"/>.</summary>
public sealed class CheckLockFeatureSignal
{
    public UITypeEnum UIType;
}

/// <summary>Tells buttons whether a feature is unlocked.</summary>
public sealed class UnlockFeatureSignal
{
    public UITypeEnum FeatureType;

    public bool IsUnlocked;
}

/// <summary>Unlocks every button until the game is closed. For developers.</summary>
public sealed class UnlockAllFeaturesSignal;

/// <summary>Raised when a tutorial has unlocked features for good.</summary>
public sealed class FeaturesUnlockedDuringTutorialSignal
{
    public List<UITypeEnum> UnlockedFeatures = [];
}
