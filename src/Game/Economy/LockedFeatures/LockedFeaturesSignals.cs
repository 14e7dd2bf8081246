namespace Quenvell.Game;

/// <summary>A button asks whether its feature is unlocked.</summary>
public sealed class CheckLockFeatureSignal
{
    public UITypeEnum UIType;
}

/// <summary>Tells whether a feature is unlocked.</summary>
public sealed class UnlockFeatureSignal
{
    public UITypeEnum FeatureType;

    public bool IsUnlocked;
}

/// <summary>Lets a developer press every button, until the game ends.</summary>
public sealed class UnlockAllFeaturesSignal;

/// <summary>A tutorial is over and has unlocked these features.</summary>
public sealed class FeaturesUnlockedDuringTutorialSignal
{
    public List<UITypeEnum> UnlockedFeatures = [];
}
