namespace Quenvell.UI;

/// <summary>
/// Makes a button open a page of the compendium, by default the page about its window. The button is hidden if there is none, and until the guide has shown the
/// compendium.
/// </summary>
public sealed class CompendiumLink : WidgetComponent<Button>
{
    [Service] private readonly CompendiumSO _compendium = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool _isShownByGuide;

    public CompendiumTypeEnum CompendiumType { get; set; }

    /// <summary>Sets the page that the button opens.</summary>
    public void Turn(CompendiumTypeEnum page)
    {
        CompendiumType = page;
        Refresh();
    }

    protected override void Created()
    {
        if (CompendiumType == CompendiumTypeEnum.None && Object.GetInParents<Window>() is { } window)
            CompendiumType = _compendium.CompendiumLinks.GetValueOrDefault(window.WindowType);
        Widget.Clicked += Open;
        _signalBus.Subscribe<UnlockFeatureSignal>(OnUnlockFeature, Object.Lifetime);
        _signalBus.Subscribe<UnlockAllFeaturesSignal>(() => OnUnlock(isUnlocked: true), Object.Lifetime);
        Refresh();
        _signalBus.Fire(new CheckLockFeatureSignal { UIType = UITypeEnum.CompendiumButton });
    }

    private void OnUnlockFeature(UnlockFeatureSignal signal)
    {
        if (signal.FeatureType == UITypeEnum.CompendiumButton) OnUnlock(signal.IsUnlocked);
    }

    private void OnUnlock(bool isUnlocked)
    {
        _isShownByGuide = isUnlocked;
        Refresh();
    }

    private void Refresh() => Object.Active = _isShownByGuide && CompendiumType != CompendiumTypeEnum.None;

    /// <summary>The compendium opens on top of the current window, where the player continues after reading.</summary>
    private void Open() => _signalBus.Fire(new CompendiumWindowSignal
    {
        CompendiumTypeEnum = CompendiumType,
        CompendiumSectionType = _compendium.Find(CompendiumType)!.CompendiumSectionType,
    });
}
