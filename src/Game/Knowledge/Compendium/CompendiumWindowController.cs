/*
 * Fills the list once in Created, then keeps the list, the page and the heading in step. A choice
 * in the list or a followed link goes through Choose, which fires BurgerCompendiumSignal; the
 * subscription to that signal calls TurnTo, which shows the page. Opening by signal calls TurnTo
 * directly. The state shared by these paths is _shown, which is null until a page is shown and
 * again after disabling.
 */
namespace Quenvell.Game;

/// <summary>
/// Shows a list of all pages and the text of one, with its section in the head. The compendium opens at its first page, or at the page of a link.
/// </summary>
public sealed class CompendiumWindowController : SceneComponent, IOpenedBy<CompendiumWindowSignal>
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly EntryList _entries = null!;
    [Content] private readonly ScrollView _burger = null!;
    [Content] private readonly Page _page = null!;
    [Content] private readonly PagePictures _portraits = null!;

    [Service] private readonly CompendiumSO _compendium = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// Fold i belongs to section i of CompendiumSections.
    /// </summary>
    private Fold[] _sections = [];
    private CompendiumPage? _shown;

    public void Open(CompendiumWindowSignal signal)
    {
        // A signal with State false asks for closing, so it turns no page.
        if (signal.State) TurnTo(signal.CompendiumTypeEnum, signal.CompendiumSectionType);
    }

    protected override void Created()
    {
        _entries.ShowParts(
            [.. _compendium.CompendiumSections.Select(section => (section.Title, PagesOf(section)))],
            (entry, page) => entry.Show(_portraits.IconOf(page), page.Title));
        // Has to follow ShowParts, which builds the folds.
        _sections = [.. _entries.Object.GetAllInChildren<Fold>()];
        // The place counts through all sections, so CompendiumPages must be sorted by section. If
        // the first section has 3 pages, the second one's first entry is place 3.
        _entries.Chosen += place => Choose(_compendium.CompendiumPages[place]);
        _page.Followed += place => Choose(_compendium.Find(_shown!.Links[place])!);
        _signalBus.Subscribe<BurgerCompendiumSignal>(signal => TurnTo(signal.CompendiumTypeEnum, signal.CompendiumSectionType), Object.Lifetime);
    }

    protected override void Enabled()
    {
        // A page set before enabling is kept, but the list is brought up to date again, since
        // ShowInList doesn't scroll while the window is hidden.
        if (_shown is not null)
        {
            ShowInList(_shown);
            return;
        }

        var first = _compendium.CompendiumPages[0];
        TurnTo(first.CompendiumType, first.CompendiumSectionType);
    }

    /// <summary>
    /// Forgets the page, so the next opening without a link starts at the first page.
    /// </summary>
    protected override void Disabled() => _shown = null;

    private CompendiumPage[] PagesOf(CompendiumSection section) =>
        [.. _compendium.CompendiumPages.Where(page => page.CompendiumSectionType == section.CompendiumSectionType)];

    private void Choose(CompendiumPage page)
    {
        // Choosing the page already shown fires nothing.
        if (page == _shown) return;
        _signalBus.Fire(new BurgerCompendiumSignal { CompendiumTypeEnum = page.CompendiumType, CompendiumSectionType = page.CompendiumSectionType });
    }

    private void TurnTo(CompendiumTypeEnum type, CompendiumSectionTypeEnum section)
    {
        // The heading follows the section passed in, not the page's own, so whoever fires the
        // signal must pass a matching pair.
        _note.Text = _compendium.CompendiumSections.Find(other => other.CompendiumSectionType == section)?.Title ?? "";
        // A type without a page leaves the page shown so far in place.
        if (_compendium.Find(type) is { } page) Show(page);
    }

    private void Show(CompendiumPage page)
    {
        _shown = page;
        _page.Show(_portraits.PictureOf(page), page.Title, page.Text);
        // Icons and titles come from the linked pages, so each link must lead to an existing page.
        _page.ShowLinks([.. page.Links.Select(link => _compendium.Find(link)!).Select(link => (_portraits.IconOf(link), link.Title))]);
        ShowInList(page);
    }

    /// <summary>Opens the section of the page and folds all others.</summary>
    private void ShowInList(CompendiumPage page)
    {
        // The page's section must be in CompendiumSections, because this index also picks the fold
        // to scroll to.
        var section = _compendium.CompendiumSections.FindIndex(section => section.CompendiumSectionType == page.CompendiumSectionType);
        for (var i = 0; i < _sections.Length; i++) _sections[i].IsOpen = i == section;
        // The same numbering across sections as in Chosen.
        var place = _compendium.CompendiumPages.IndexOf(page);
        if (_entries.Selected != place) _entries.Select(place);
        if (Object.ActiveInTree) _burger.ScrollTo((Widget)_sections[section].Object);
    }
}
