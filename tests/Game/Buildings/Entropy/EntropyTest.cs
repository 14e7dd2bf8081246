namespace Quenvell.Tests;

public sealed class EntropyTest : IDisposable
{
    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    private EntropyManager Entropy => Game.Get<EntropyManager>();

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void The_six_numbers_are_bought_one_after_another_and_paid_once()
    {
        var found = Game.Listen<ClaimVantorNumberSignal>();
        Game.Do(Entropy.Claim);
        Assert.Empty(found);

        Game.Pay(ResourceTypeEnum.Quark, 150);
        Game.Tick();
        _interface.Open(WindowTypeEnum.VantorWindow);
        _interface.Press(Price(0)!);
        _interface.Press(Price(0)!);
        Assert.Equal(VantorNumberEnum.First_vantor_number, Assert.Single(found).VantorNumber);
        Assert.Equal(50, Game.Owned(ResourceTypeEnum.Quark));
        Assert.False(_interface.IsOpen(WindowTypeEnum.VantorWindow));

        _interface.Restart();
        Assert.Equal(2, Entropy.VantorPlayerNumber);
        found = Game.Listen<ClaimVantorNumberSignal>();
        Game.PayEach(100_000, ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Tachyon);
        for (var i = 0; i < 9; i++) Game.Do(Entropy.Claim);
        Assert.Equal(Enumerable.Range(2, 5), found.Select(static signal => (int)signal.VantorNumber));
        Assert.Equal(7, Entropy.VantorPlayerNumber);
        _interface.Open(WindowTypeEnum.VantorWindow);
        Assert.All(Enumerable.Range(0, 6), place => Assert.Null(Price(place)));
    }

    [Fact]
    public void The_first_number_can_be_rolled_after_the_first_quest_and_wakes_the_gluon_fields()
    {
        using var fresh = new PlayedGame(BegunStory.Nothing);
        fresh.Pay(ResourceTypeEnum.Quark, 100);
        Assert.False(fresh.Get<EntropyManager>().CanClaim());

        using var game = new PlayedGame(BegunStory.From(new NewGameSO { ClaimedQuests = BegunStory.QuestsBefore(QuestTypeEnum.quest_equations) }));
        var entropy = game.Get<EntropyManager>();
        game.Pay(ResourceTypeEnum.Quark, 100);
        Assert.True(entropy.CanClaim());
        Assert.False(game.Get<MagneticFieldsManager>().IsUnlocked);
        game.Do(entropy.Claim);
        Assert.True(game.Get<MagneticFieldsManager>().IsUnlocked);
    }

    [Fact]
    public void Every_number_tells_its_price_or_its_quest_and_only_the_next_can_be_bought()
    {
        using var begun = new ShownInterface(BegunStory.From(new NewGameSO { ClaimedQuests = BegunStory.QuestsBefore(QuestTypeEnum.quest_playable_area) }));
        begun.Game.Pay(ResourceTypeEnum.Quark, 100_000);
        begun.Open(WindowTypeEnum.VantorWindow);
        var rows = begun.Find<Widget>(WindowTypeEnum.VantorWindow, "Numbers").Children;
        Assert.Equal([true, true, true, false, false, false], rows.Select(static row => row.Find("Button")!.Active));
        Assert.Equal([true, false, false], rows.Take(3).Select(static row => row.Find<Button>("Button").Interactable));
        Assert.Equal(["Required", "Required", "Required", "locked", "locked", "locked"], rows.Select(static row => row.Find<Label>("Requirement").Text));
        var title = begun.Game.Get<QuestMediator>().GetQuestTitle(QuestTypeEnum.quest_upgrade_blackhole);
        Assert.Equal($"You have to finished {title} quest to unlock this.", rows[3].Find<Label>("Note").Text);
    }

    private Button? Price(int place) =>
        _interface.Find<Widget>(WindowTypeEnum.VantorWindow, "Numbers").Children[place].Find<Button>("Button") is { Active: true } button ? button : null;
}
