namespace Quenvell.UI;

/// <summary>Makes a button open a page of the compendium, by default the page about its window. The button is hidden if there is none.</summary>
public sealed class CompendiumLink : WidgetComponent<Button>
{
    [Service] private readonly CompendiumSO _compendium = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public CompendiumTypeEnum CompendiumType { get; set; }

    protected override void Created()
    {
        if (CompendiumType == CompendiumTypeEnum.None && Object.GetInParents<Window>() is { } window)
            CompendiumType = _compendium.CompendiumLinks.GetValueOrDefault(window.WindowType);
        Object.Active = CompendiumType != CompendiumTypeEnum.None;
        Widget.Clicked += Open;
    }

    private void Open()
    {
        _signalBus.Fire(new CloseAllWindowsSignal());
        _signalBus.Fire(new CompendiumWindowSignal
        {
            CompendiumTypeEnum = CompendiumType,
            CompendiumSectionType = _compendium.Find(CompendiumType)!.CompendiumSectionType,
        });
    }
}
