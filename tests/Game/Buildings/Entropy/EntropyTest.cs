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
        using var game = new PlayedGame(BegunStory.Nothing);
        var entropy = game.Get<EntropyManager>();
        game.Pay(ResourceTypeEnum.Quark, 100);
        Assert.False(entropy.CanClaim());
        game.Get<QuestManager>().GetQuestDataList().Single(static quest => quest.QuestTypeEnum == QuestTypeEnum.quest_halvik_vantor_six_number).Claimed = true;
        Assert.True(entropy.CanClaim());
        Assert.False(game.Get<MagneticFieldsManager>().IsUnlocked);
        game.Do(entropy.Claim);
        Assert.True(game.Get<MagneticFieldsManager>().IsUnlocked);
    }

    [Fact]
    public void The_new_structure_says_that_a_reward_opens_the_first_number_and_a_press_there_takes_it()
    {
        using var game = new ScriptedGame();
        game.Play("""
            begin
            learn 60
            give 600 Quark
            open EntropyStructure
            fly to EntropyStructure
            until shown ClaimFirst within 20
            wait 8
            expect shown ClaimFirst
            press DiegeticBuild
            wait 1
            expect gone ClaimFirst
            """);
    }

    [Fact]
    public void Only_the_next_number_has_a_price_or_says_what_it_waits_for()
    {
        using var begun = new ShownInterface(BegunStory.From(new NewGameSO { ClaimedQuests = { QuestTypeEnum.quest_halvik_vantor_six_number } }));
        begun.Open(WindowTypeEnum.VantorWindow);
        var rows = begun.Find<Widget>(WindowTypeEnum.VantorWindow, "Numbers").Children;
        Assert.Equal([true, false, false, false, false, false], rows.Select(static row => row.Find("Button")!.Active));

        begun.Game.Pay(ResourceTypeEnum.Quark, 100);
        begun.Game.Do(begun.Game.Get<EntropyManager>().Claim);
        begun.Open(WindowTypeEnum.VantorWindow);
        var notes = rows.Select(static row => row.Find<Label>("Note").Text).ToList();
        Assert.Equal("You have to finished Let it run quest to unlock this.", notes[1]);
        Assert.All(notes.Skip(2), Assert.Empty);
    }

    private Button? Price(int place) =>
        _interface.Find<Widget>(WindowTypeEnum.VantorWindow, "Numbers").Children[place].Find<Button>("Button") is { Active: true } button ? button : null;
}
