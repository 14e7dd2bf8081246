namespace Quenvell.Tests;

public sealed class CompendiumTest : IDisposable
{
    private const WindowTypeEnum Compendium = WindowTypeEnum.CompendiumWindow;

    private readonly ShownInterface _interface = new();

    private string Title => _interface.Find<Widget>(Compendium, "Page").Find<Label>("Title").Text;

    private string Section => _interface.Find<Label>(Compendium, "Note").Text;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_link_opens_the_page_over_its_window_and_the_next_visit_begins_at_the_first()
    {
        _interface.Open(WindowTypeEnum.PhysicsTablePickerWindow);
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.PhysicsTablePickerWindow, "CompendiumLink"));
        _interface.Game.Tick(20);
        Assert.Equal(("Particles", "Particles"), (Section, _interface.Game.Get<CompendiumSO>().CompendiumSections[1].Title));
        Assert.NotEqual("Welcome, Ostravane", Title);

        _interface.Signal(WindowSignal.Close(Compendium));
        Assert.True(_interface.IsOpen(WindowTypeEnum.PhysicsTablePickerWindow));
        _interface.Open(Compendium);
        Assert.Equal(("Welcome, Ostravane", "Epochs"), (Title, Section));
    }

    [Fact]
    public void The_page_of_a_find_and_its_section_are_marked_until_it_is_read()
    {
        _interface.Open(Compendium);
        Assert.Equal(("", ""), Marked());
        _interface.Signal(WindowSignal.Close(Compendium));
        _interface.Signal(ResourceSignal.Add(ResourceTypeEnum.Carbon, 1));
        _interface.Signal(ResourceSignal.Add(ResourceTypeEnum.Helium3, 1));
        _interface.Open(Compendium);
        Assert.Equal(("Elements, Isotopes", "Carbon, Helium-3"), Marked());
        Assert.DoesNotContain(_interface.Find<Widget>(Compendium, "Entries").GetAllInChildren<Fold>(), static fold => fold.IsOpen);

        var news = _interface.Find<Button>(Compendium, "NewsButton");
        Assert.Equal("2 new pages", news.Find<Label>("Text").Text);
        _interface.Press(news);
        Assert.Equal("Carbon", Title);
        Assert.Equal(("Isotopes", "Helium-3"), Marked());
        _interface.Restart();
        _interface.Open(Compendium);
        Assert.Equal(("Isotopes", "Helium-3"), Marked());

        (string Sections, string Pages) Marked()
        {
            var entries = _interface.Find<Widget>(Compendium, "Entries");
            return (
                TitlesOf(entries.GetAllInChildren<Fold>().Where(static fold => fold.Object.Find("News")!.Active)),
                TitlesOf(entries.GetAllInChildren<Entry>().Where(static entry => entry.Object.Find("Mark")!.Active)));
        }

        static string TitlesOf(IEnumerable<SceneComponent> marked) => string.Join(", ", marked.Select(static part => part.Object.Find<Label>("Title").Text));
    }

    [Fact]
    public void Windows_lead_there_once_the_guide_has_shown_it()
    {
        using var shown = new ShownInterface(BegunStory.Nothing);
        shown.Open(WindowTypeEnum.UpgradesWindow);
        var link = shown.Find<Widget>(WindowTypeEnum.UpgradesWindow, "CompendiumLink");
        shown.Open(WindowTypeEnum.PhysicsTablePickerWindow);
        var other = shown.Find<Widget>(WindowTypeEnum.PhysicsTablePickerWindow, "CompendiumLink");
        Assert.Equal((false, false), (link.Active, other.Active));
        shown.Signal(new UnlockFeatureSignal { FeatureType = UITypeEnum.CompendiumButton, IsUnlocked = true });
        Assert.Equal((false, true), (link.Active, other.Active)); // There is no page about the first window.
    }

    [Fact]
    public void Pages_lead_to_each_other_and_the_list_follows()
    {
        _interface.Open(Compendium);
        _interface.Press((Widget)_interface.Find<Widget>(Compendium, "Links").Get<ItemList>()!.Rows.First());
        _interface.Game.Tick(20);
        Assert.Equal("Particles", Section);
        var open = _interface.Find<Widget>(Compendium, "Entries").GetAllInChildren<Fold>().Where(static fold => fold.IsOpen);
        Assert.Equal("Particles", Assert.Single(open).Object.Find<Label>("Title").Text);
    }

    [Fact]
    public void A_number_is_told_only_after_it_was_rolled()
    {
        Assert.Equal("Second number: First number", Read());
        _interface.Signal(new ClaimVantorNumberDebugSignal());
        Assert.Equal("Second number: First number: 0.007", Read());

        string Read()
        {
            var number = new CompendiumWindowSignal { CompendiumTypeEnum = CompendiumTypeEnum.SecondVantorNumber };
            _interface.Signal(number);
            _interface.Game.Tick(20);
            var entries = _interface.Find<Widget>(Compendium, "Entries").GetAllInChildren<Entry>();
            var titles = entries.Select(static entry => entry.Object.Find<Label>("Title").Text);
            return $"{Title}: {titles.Single(static title => title.StartsWith("First number", StringComparison.Ordinal))}";
        }
    }

    [Fact]
    public void Every_page_can_be_read_and_its_links_lead_somewhere()
    {
        var compendium = _interface.Game.Get<CompendiumSO>();
        Assert.Equal(Enum.GetValues<CompendiumTypeEnum>().Length - 1, compendium.CompendiumPages.Select(static page => page.CompendiumType).Distinct().Count());
        _interface.Open(Compendium);
        var faults = new List<string>();
        foreach (var page in compendium.CompendiumPages)
        {
            _interface.Signal(new BurgerCompendiumSignal { CompendiumTypeEnum = page.CompendiumType, CompendiumSectionType = page.CompendiumSectionType });
            Assert.Equal(_interface.Game.Get<CompendiumManager>().Read(page).Title, Title);
            faults.AddRange(
                CanvasCheck.Find((Widget)_interface.Game.FindWindow(Compendium).Object).Select(fault => $"{page.CompendiumType}: {fault}"));
        }

        Assert.Equal("", string.Join("\n", faults.Concat(_interface.Game.Log.Warnings.Select(static warning => $"{warning}"))));
    }
}
