/*
 * Checks the growth of a black hole from the payment to the reward, along with the window that
 * shows it and the lesson that supplies cores. Begin completes the quests, creates the hole in the
 * player's region and flies to its middle. The tests then set the progress and wallet directly and
 * call Upgrades.Upgrade, which acts only if both suffice.
 */
namespace Quenvell.Tests;

/// <summary>A black hole can always grow to its end, whatever the order of ending stars, payments and departures.</summary>
public sealed class BlackHoleUpgradesTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private BlackHoleUpgrades Upgrades => Game.Get<BlackHoleUpgrades>();

    /// <summary>
    /// Takes the first saved hole, so Begin has to come first. It is read anew at each use and
    /// therefore stays valid after a restart.
    /// </summary>
    private BlackHoleData Hole => Game.Get<BlackHoleManager>().GetDataFromSave()[0];

    public void Dispose() => _player.Dispose();

    /// <summary>
    /// Both conditions need 5: with 4 stars or 4 cores nothing changes and nothing is paid. With 7
    /// stars and 6 cores it grows and 1 core is left.
    /// </summary>
    [Theory]
    [InlineData(4, 5, BlackHoleStateEnum.BlackHole)]
    [InlineData(5, 4, BlackHoleStateEnum.BlackHole)]
    [InlineData(5, 5, BlackHoleStateEnum.SupermassiveBlackHole)]
    [InlineData(7, 6, BlackHoleStateEnum.SupermassiveBlackHole)]
    public void A_black_hole_grows_if_enough_stars_have_ended_and_the_player_can_pay(int stars, int cores, BlackHoleStateEnum expected)
    {
        Begin();
        Hole.Progress = stars;
        foreach (var (resource, amount) in Upgrades.GetPrice(Hole)) Game.Pay(resource, resource == ResourceTypeEnum.StarCore ? cores : (int)amount);
        // Upgrades twice in a row, as with a double click; the second call must not charge or grow
        // again.
        for (var i = 0; i < 2; i++) Game.Do(Upgrades.Upgrade);
        Game.Tick();
        Assert.Equal(expected, Hole.BlackHoleState);
        Assert.Equal(expected == BlackHoleStateEnum.BlackHole ? cores : cores - 5, Game.Owned(ResourceTypeEnum.StarCore));
    }

    [Fact]
    public void The_first_one_grows_twice_and_then_its_region_produces()
    {
        Begin();
        foreach (var state in (BlackHoleStateEnum[])[BlackHoleStateEnum.SupermassiveBlackHole, BlackHoleStateEnum.CentralBlackHole])
        {
            // Derived from the number behind the state about to be reached, so renumbering the
            // enum changes what is expected: a state of 2 asks for 5 sites, one of 3 for 10.
            Assert.Equal(5 * ((int)state - 1), _player.Sites.Count);
            // Needed in both rounds, because the growth removes the star.
            _player.BuildStar(Hole.UID);
            Hole.Progress = 5;
            Game.Pay(Upgrades.GetPrice(Hole));
            // Read before the upgrade, since the reward belongs to the step that the hole is about
            // to take.
            var (quarks, reward) = (Game.Owned(ResourceTypeEnum.Quark), Upgrades.GetReward(Hole));
            Game.Do(Upgrades.Upgrade);
            Game.Play(3.5);
            Assert.True(Game.Get<GameInputModel>().IsBlocked); // The player watches how it grows.
            // After 5.5 seconds in all the growth is over: the reward is paid, progress is back at
            // 0 and input is free again.
            Game.Play(2);
            Assert.Equal(quarks + reward.GetValueOrDefault(ResourceTypeEnum.Quark), Game.Owned(ResourceTypeEnum.Quark));
            Assert.Equal((state, 0, null), (Hole.BlackHoleState, Hole.Progress, Game.Get<StarMediator>().GetDataFromSave("star")));
            Assert.False(Game.Get<GameInputModel>().IsBlocked);
            // The second step starts from the saved state, and the player has to be brought back
            // to the middle first.
            _player.Restart();
            _player.FlyTo(Vector3.Zero);
        }

        Assert.Equal(StarburstRegionStateEnum.Small, _player.Region.StarburstRegionState);
    }

    /// <summary>
    /// The first number belongs to the step that is done or under way. Once the hole is
    /// supermassive that one is full, and 7 stars are shown as 5 of 5 in the second.
    /// </summary>
    [Theory]
    [InlineData(BlackHoleStateEnum.BlackHole, 4, "4 / 5", "0 / 5")]
    [InlineData(BlackHoleStateEnum.SupermassiveBlackHole, 7, "5 / 5", "5 / 5")]
    [InlineData(BlackHoleStateEnum.CentralBlackHole, 0, "5 / 5", "5 / 5")]
    public void The_window_counts_the_stars_of_both_steps(BlackHoleStateEnum state, int stars, string first, string second)
    {
        Begin();
        (Hole.BlackHoleState, Hole.Progress) = (state, stars);
        Game.Load(SceneTypeEnum.UI);
        Game.Fire(WindowSignal.Open(WindowTypeEnum.UpgradeBlackHoleWindow));
        Game.Play(1.5);
        var window = Game.FindWindow(WindowTypeEnum.UpgradeBlackHoleWindow).Object;
        // Leaves out progress texts that are hidden, so that two remain to compare.
        var texts = window.Find("Stages")!.Children.Select(static stage => stage.Find<Label>("ProgressText")).Where(static text => text.ActiveInTree);
        Assert.Equal([first, second], texts.Select(static text => text.Text));
        Assert.Equal(state == BlackHoleStateEnum.CentralBlackHole ? 1 : stars, Hole.Progress); // The finished region is scrolled to only once.
    }

    [Theory]
    [InlineData(2, 5)]
    [InlineData(7, 7)]
    public void The_lesson_about_its_growth_gives_the_cores_that_the_player_lacks(int owned, int then)
    {
        Begin();
        // Pays the difference to what Begin left in the wallet, so the player owns exactly the
        // given number.
        Game.Pay(ResourceTypeEnum.StarCore, owned - Game.Owned(ResourceTypeEnum.StarCore));
        Game.Fire(new TutorialSignal(TutorialTypeEnum.BlackHoleUpgradesTutorial));
        Game.Tick();
        // The lesson fills up to 5: 2 cores become 5, while 7 stay 7.
        Assert.Equal(then, Game.Owned(ResourceTypeEnum.StarCore));
    }

    /// <summary>
    /// The hole gets the UID of the region, which ties the two together, and the short play lets
    /// its creation finish before the flight.
    /// </summary>
    private void Begin()
    {
        Game.Fire(new DebugQuestCompleteSignal { QuestTypeEnum = QuestTypeEnum.AllQuestsDebug });
        _player.Configure(_player.Region);
        Game.Fire(new StructureCreationSignal
        {
            UID = _player.Region.UID,
            ParentUID = "GalaxySector0",
            StructureType = StructureTypeEnum.BlackHole,
            IsBuilt = true,
        });
        Game.Play(0.5);
        _player.FlyTo(Vector3.Zero);
    }
}
