namespace Quenvell.UI;

/// <summary>
/// Makes a button close all windows and open a page of the compendium, by default the page about its window. The button is hidden if there is none.
/// </summary>
public sealed class CompendiumLink : WidgetComponent<Button>
{
    [Service] private readonly CompendiumSO _compendium = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public CompendiumTypeEnum CompendiumType { get; set; }

    /// <summary>Sets the page that the button opens.</summary>
    public void Turn(CompendiumTypeEnum page)
    {
        CompendiumType = page;
        Object.Active = page != CompendiumTypeEnum.None;
    }

    protected override void Created()
    {
        Turn(CompendiumType == CompendiumTypeEnum.None && Object.GetInParents<Window>() is { } window
            ? _compendium.CompendiumLinks.GetValueOrDefault(window.WindowType)
            : CompendiumType);
        Widget.Clicked += Open;
    }

    private void Open()
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _signalBus.Fire(new CompendiumWindowSignal
        {
            CompendiumTypeEnum = CompendiumType,
            CompendiumSectionType = _compendium.Find(CompendiumType)!.CompendiumSectionType,
        });
    }
}
