namespace Quenvell.Game;

/// <summary>Shows a list of all pages and the text of one. The compendium opens at its first page, or at the page of a link.</summary>
public sealed class CompendiumWindowController : SceneComponent, IOpenedBy<CompendiumWindowSignal>
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly EntryList _entries = null!;
    [Content] private readonly ScrollView _burger = null!;
    [Content] private readonly Page _page = null!;
    [Content] private readonly PagePictures _portraits = null!;
    [Content] private readonly Button _newsButton = null!;

    [Service] private readonly CompendiumSO _compendium = null!;
    [Service] private readonly CompendiumManager _manager = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private Fold[] _sections = [];
    private CompendiumPage? _shown;

    public void Open(CompendiumWindowSignal signal)
    {
        if (signal.State) Show(signal.CompendiumTypeEnum);
    }

    protected override void Created()
    {
        ShowEntries();
        _sections = [.. _entries.Object.GetAllInChildren<Fold>()];
        _entries.Chosen += place => TurnTo(_compendium.CompendiumPages[place]);
        _page.Followed += place => TurnTo(_compendium.Find(_shown!.Links[place])!);
        _newsButton.Clicked += () => TurnTo(FindNews().First());
        _signalBus.Subscribe<BurgerCompendiumSignal>(signal => Show(signal.CompendiumTypeEnum), Object.Lifetime);
    }

    protected override void Enabled()
    {
        if (_shown is null) ShowFirst();
        else ShowInList(_shown);
    }

    protected override void Disabled() => _shown = null;

    /// <summary>If there is news, all sections are folded, so that the marks on them are visible.</summary>
    private void ShowFirst()
    {
        Show(_compendium.CompendiumPages[0].CompendiumType);
        if (!_newsButton.Active) return;
        foreach (var section in _sections) section.IsOpen = false;
    }

    private void ShowEntries() => _entries.ShowParts(
        [.. _compendium.CompendiumSections.Select(section => (section.Title, PagesOf(section)))],
        (entry, page) => entry.Show(_portraits.IconOf(page), _manager.Read(page).Title, isNew: _manager.IsNews(page)));

    private IEnumerable<CompendiumPage> FindNews() => _compendium.CompendiumPages.Where(_manager.IsNews);

    /// <summary>Each press on the button opens the next unread page.</summary>
    private void ShowNews()
    {
        var news = FindNews().Count();
        _newsButton.Active = news > 0;
        _newsButton.Find<Label>("Text").Text = $"{news} new page{(news == 1 ? "" : "s")}";
    }

    private CompendiumPage[] PagesOf(CompendiumSection section) =>
        [.. _compendium.CompendiumPages.Where(page => page.CompendiumSectionType == section.CompendiumSectionType)];

    private void TurnTo(CompendiumPage page)
    {
        if (page == _shown) return;
        _signalBus.Fire(new BurgerCompendiumSignal { CompendiumTypeEnum = page.CompendiumType, CompendiumSectionType = page.CompendiumSectionType });
    }

    private void Show(CompendiumTypeEnum type)
    {
        if (_compendium.Find(type) is not { } page) return;
        _shown = page;
        _manager.MarkRead(page);
        ShowEntries();
        ShowNews();
        _note.Text = _compendium.CompendiumSections.Find(section => section.CompendiumSectionType == page.CompendiumSectionType)!.Title;
        var read = _manager.Read(page);
        _page.Show(_portraits.PictureOf(read), read.Title, read.Text);
        _page.ShowLinks([.. page.Links.Select(link => _compendium.Find(link)!).Select(link => (_portraits.IconOf(link), _manager.Read(link).Title))]);
        ShowInList(page);
    }

    /// <summary>Opens the section of the page and folds all others.</summary>
    private void ShowInList(CompendiumPage page)
    {
        var section = _compendium.CompendiumSections.FindIndex(section => section.CompendiumSectionType == page.CompendiumSectionType);
        for (var i = 0; i < _sections.Length; i++) _sections[i].IsOpen = i == section;
        var place = _compendium.CompendiumPages.IndexOf(page);
        if (_entries.Selected != place) _entries.Select(place);
        if (Object.ActiveInTree) _burger.ScrollTo((Widget)_sections[section].Object);
    }
}
