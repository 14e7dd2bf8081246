namespace Quenvell.UI;

/// <summary>
/// Lets its button open the compendium at a page. Without one it takes that of its window, and hides where there is none. Until the guide has shown
/// the compendium it hides everywhere.
/// </summary>
public sealed class CompendiumLink : SceneComponent
{
    private CompendiumSO _compendium = null!;
    private SignalBus _signalBus = null!;

    public CompendiumTypeEnum CompendiumType { get; set; }

    public void Init(CompendiumSO compendium, SignalBus signalBus) => (_compendium, _signalBus) = (compendium, signalBus);

    protected override void Created()
    {
        if (CompendiumType == CompendiumTypeEnum.None && Object.GetInParents<Window>() is { } window)
            CompendiumType = _compendium.CompendiumLinks.GetValueOrDefault(window.WindowType);
        ((Button)Object).Clicked += Open;
        Object.Active = false;
        if (CompendiumType == CompendiumTypeEnum.None) return;
        _signalBus.Subscribe<UnlockFeatureSignal>(OnUnlockFeature, Object.Lifetime);
        _signalBus.Subscribe<UnlockAllFeaturesSignal>(() => Object.Active = true, Object.Lifetime);
        _signalBus.Fire(new CheckLockFeatureSignal { UIType = UITypeEnum.CompendiumButton });
    }

    private void OnUnlockFeature(UnlockFeatureSignal signal)
    {
        if (signal.FeatureType == UITypeEnum.CompendiumButton) Object.Active = signal.IsUnlocked;
    }

    private void Open()
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _signalBus.Fire(new CompendiumWindowSignal
        {
            WindowType = WindowTypeEnum.CompendiumWindow,
            State = true,
            CompendiumTypeEnum = CompendiumType,
            CompendiumSectionType = _compendium.Find(CompendiumType)!.CompendiumSectionType,
        });
    }
}
