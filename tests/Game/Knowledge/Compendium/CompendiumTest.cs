namespace Quenvell.Tests;

public sealed class CompendiumTest : IDisposable
{
    private const WindowTypeEnum Compendium = WindowTypeEnum.CompendiumWindow;

    private readonly ShownInterface _interface = new();

    private string Title => _interface.Find<Widget>(Compendium, "Page").Find<Label>("Title").Text;

    private string Section => _interface.Find<Label>(Compendium, "Note").Text;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_link_replaces_its_window_and_the_next_visit_begins_at_the_first_page()
    {
        _interface.Open(WindowTypeEnum.PhysicsTablePickerWindow);
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.PhysicsTablePickerWindow, "CompendiumLink"));
        _interface.Game.Tick(20);
        Assert.Equal(("The seventeen", "Bosons", false), (Title, Section, _interface.IsOpen(WindowTypeEnum.PhysicsTablePickerWindow)));

        _interface.Signal(WindowSignal.Close(Compendium));
        _interface.Open(Compendium);
        Assert.Equal(("Welcome, Ostravane", "Epoch"), (Title, Section));
    }

    [Theory]
    [InlineData(true, "The particle collider")]
    [InlineData(false, "Life from a flask")]
    public void Both_machines_that_share_a_window_have_their_own_page(bool isCollider, string page)
    {
        _interface.Signal(new ParticleColliderWindowSignal { Hadron = !isCollider });
        _interface.Signal(new ParticleColliderWindowSignal { Hadron = isCollider });
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.HadronColliderWindow, "CompendiumLink"));
        _interface.Game.Tick(20);
        Assert.Equal(page, Title);
    }

    [Fact]
    public void Pages_lead_to_each_other_and_the_list_follows()
    {
        _interface.Open(Compendium);
        _interface.Press((Widget)_interface.Find<Widget>(Compendium, "Links").Get<ItemList>()!.Rows.First());
        _interface.Game.Tick(20);
        Assert.Equal("Bosons", Section);
        var open = _interface.Find<Widget>(Compendium, "Entries").GetAllInChildren<Fold>().Where(static fold => fold.IsOpen);
        Assert.Equal("Bosons", Assert.Single(open).Object.Find<Label>("Title").Text);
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
            Assert.Equal(page.Title, Title);
            faults.AddRange(
                CanvasCheck.Find((Widget)_interface.Game.FindWindow(Compendium).Object).Select(fault => $"{page.CompendiumType}: {fault}"));
        }

        Assert.Equal("", string.Join("\n", faults.Concat(_interface.Game.Log.Warnings.Select(static warning => $"{warning}"))));
    }
}
