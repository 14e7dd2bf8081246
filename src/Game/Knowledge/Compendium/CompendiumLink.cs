namespace Quenvell.UI;

/// <summary>Makes a button open a page of the compendium, by default the page about its window. Without a page the button is hidden.</summary>
public sealed class CompendiumLink : WidgetComponent<Button>
{
    private CompendiumSO _compendium = null!;
    private SignalBus _signalBus = null!;

    public CompendiumTypeEnum CompendiumType { get; set; }

    public void Init(CompendiumSO compendium, SignalBus signalBus) => (_compendium, _signalBus) = (compendium, signalBus);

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
        Refresh();
    }

    private void Refresh() => Object.Active = CompendiumType != CompendiumTypeEnum.None;

    /// <summary>The compendium opens on top of the current window, where the player continues after reading.</summary>
    private void Open() => _signalBus.Fire(new CompendiumWindowSignal
    {
        CompendiumTypeEnum = CompendiumType,
        CompendiumSectionType = _compendium.Find(CompendiumType)!.CompendiumSectionType,
    });
}
