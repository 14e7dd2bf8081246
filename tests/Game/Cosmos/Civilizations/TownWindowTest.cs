/*
 * Opens the window of a town as a player would and checks its texts, its buttons and what a press
 * changes in the game. Most tests first set the stock and the town's DeliveryCount, then open the
 * window with a CivilizationDetailsWindowSignal, find a row by its title or a button by its name,
 * and press it. Game.Play then lets time pass, since effects such as travel and celebrations take
 * a while. Results are read from the widgets and from the town's own data.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class TownWindowTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new(StructureTypeEnum.NeutronStar);

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    private TownWishes Wishes => Game.Get<TownWishes>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_wish_that_would_take_days_leads_to_where_a_planet_can_be_built_for_it()
    {
        var town = _player.Settle();
        Game.Pay(Nucleon, 100_000);
        Game.Pay(Silicon, 1_000);
        Game.Pay(Oxygen, 1_000);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        var wish = window.GetAllInChildren<TaskRow>().First(static row => row.Object.Find<Label>("Title").Text == "A stove for everyone").Object;
        Assert.EndsWith("build a Ferrum Core</color>", wish.Find<Label>("Description").Text, StringComparison.Ordinal);
        _player.Press(wish.Find<Button>("GoButton"));
        Game.Play(15);
        // The slot is still free here, so its orbit is where the button should have brought the
        // player. Fifteen seconds are allowed for the trip, and arriving within 20 units counts.
        var orbit = Game.Get<PlanetMediator>().GetPlanetSlotPosition(_player.Slot!.UID)!.Value;
        Assert.InRange(Vector3.Distance(orbit, Game.Get<PlayerManager>().GetPlayerPosition()!.Value), 0, 20);

        _player.Build();
        // The window is opened and the row looked up again, because the advice has to change once
        // the planet is built.
        window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        wish = window.GetAllInChildren<TaskRow>().First(static row => row.Object.Find<Label>("Title").Text == "A stove for everyone").Object;
        Assert.Contains("Your new Ferrum Core brings enough in about", wish.Find<Label>("Description").Text, StringComparison.Ordinal);
    }

    [Fact]
    public void A_wish_that_pays_little_can_be_granted_all_the_same()
    {
        var town = _player.FoundTown();
        // At the last stage the town pays in quarks, and the huge stock of them below makes that
        // pay look small. Such a trade isn't promised to the player, but the button must still
        // work.
        town.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Game.Pay(Hydrogen, 40_000);
        Game.Pay(Quark, 10_000_000);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        var wish = window.GetAllInChildren<TaskRow>().First(static row => row.Object.Find<Label>("Title").Text == "More room to breathe").Object;
        _player.Press(wish.Find<Button>("ClaimButton"));
        Assert.True(TownWishes.IsGranted(town, 2));
    }

    [Fact]
    public void Space_asks_before_it_grants_a_wish_that_takes_most_of_a_stock()
    {
        var town = _player.FoundTown();
        Game.Pay(Iron, 2100);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        Game.Play(3);
        Game.Type(Key.Space);
        Game.Play(1);
        // After the first press the wish is still open and the window still shown, so Space has
        // neither granted nor closed anything. Only the second press confirms.
        Assert.Equal((true, false), (window.ActiveInTree, TownWishes.IsGranted(town, 1)));
        Game.Type(Key.Space);
        Game.Play(1);
        Assert.True(TownWishes.IsGranted(town, 1));
    }

    [Fact]
    public void A_great_wish_tells_what_its_quarks_are_good_for()
    {
        var town = _player.FoundTown();
        town.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries - 1;
        var great = Wishes.GetAll(town).Single(static wish => wish.DeliveryResourceType == Sulfur);
        // Exactly the price is paid in, which is why the cost below reads as 100% of the stock.
        Game.Pay(Sulfur, great.Value);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        var wish = window.GetAllInChildren<TaskRow>().First(row => row.Object.Find<Label>("Title").Text == great.Title).Object;
        Assert.EndsWith("Its quarks pay for more health</color></small>", wish.Find<Label>("Description").Text, StringComparison.Ordinal);
        Assert.Equal("100% of yours", wish.Find<Label>("Cost").Text);
    }

    [Fact]
    public void The_window_steps_aside_while_a_town_becomes_a_metropolis()
    {
        var planet = _player.Settle();
        // One delivery short of the last stage, so the single grant below makes the town a
        // metropolis.
        Civilizations.GetDataFromSave(planet.UID)!.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries - 1;
        Game.Pay(Iron, 3_000);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = planet.UID });
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        Game.Play(4);
        // Four seconds after the grant the celebration has taken the window's place. Ten seconds
        // after it, the same window must be back without being opened again.
        Assert.Equal((false, true), (window.Active, Game.Scene(SceneTypeEnum.UI).Find("TownGrown")!.Active));
        Game.Play(6);
        Assert.True(window.Active);
    }

    [Fact]
    public void The_list_opens_at_the_first_wish_that_can_be_granted()
    {
        var town = _player.FoundTown();
        Game.Pay(Iron, 3_000);
        // The second visit matters most: the first one leaves the list scrolled to its end, and
        // opening the window again must not keep that position.
        for (var visit = 0; visit < 2; visit++)
        {
            var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
            Game.Tick(2);
            var tasks = window.GetAllInChildren<RequiredCivilizationTaskPrefabController>().Select(static row => (Widget)row.Object).ToList();
            var list = window.Find<ScrollView>("Tasks");
            // The first row must not be scrolled out above the top edge of the list, and its
            // button must be usable, so wishes that can be granted come first.
            Assert.True(tasks[0].ScreenBox.Y >= list.ScreenBox.Y && tasks[0].Find<Button>("ClaimButton").Interactable);
            // Without gliding the list jumps at once, so it really is at the end when the windows
            // close.
            Game.Do(() => list.ScrollTo(tasks[^1], glides: false));
            Game.Fire(new CloseAllWindowsSignal());
        }
    }

    [Fact]
    public void One_press_delivers_all_good_trades_to_a_town_and_the_next_one_leads_the_player_on()
    {
        var (planet, other) = (_player.Settle(), _player.Settle());
        Game.Pay(Iron, 6_000);
        Game.Pay(Hydrogen, 100_000);
        Game.Pay(Helium, 45_000); // For the other town.
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = planet.UID });
        var (all, next) = (window.Find<Button>("DeliverAllButton"), window.Find<Button>("NextTownButton"));
        Assert.Equal((true, true), (all.Active, next.Active));
        Game.Press(all);
        Game.Play(1);
        // Two wishes are granted by one press. Nothing good is left to deliver here, so that
        // button goes, while the way to the next town stays.
        Assert.Equal((2, false, true), (Civilizations.GetDataFromSave(planet.UID)!.DeliveryCount, all.Active, next.Active));
        _player.Press(next);
        Game.Play(15);
        // The same window is active again, now that the player follows the other planet.
        Assert.Equal((other.UID, true), (Game.Get<PlayerFollowPlanetSystem>().PlanetUID, window.Active));
    }

    [Fact]
    public void One_press_supplies_all_other_towns_where_a_visit_would_show_nothing_new()
    {
        var towns = Enumerable.Range(0, 4).Select(_ => _player.FoundTown()).ToList();
        var (here, village, metropolis, growing) = (towns[0], towns[1], towns[2], towns[3]);
        var stages = Game.Get<TownStages>();
        // The village and the metropolis have just reached a stage, so one more delivery changes
        // nothing to look at. The growing town is one delivery short of stage 3 and must be left
        // for the player to visit.
        village.DeliveryCount = stages[2].Deliveries;
        metropolis.DeliveryCount = stages[^1].Deliveries;
        growing.DeliveryCount = stages[3].Deliveries - 1;
        Game.PayEach(10_000_000, NH3, CH4, Quark);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = here.UID });
        var others = window.Find<Widget>("OtherTowns");
        Assert.Equal("2 small wishes elsewhere", others.Find<Label>("Title").Text);
        _player.Press(others.Find<Button>("ClaimButton"));
        // Only the village and the metropolis gain a delivery. The town whose window is open stays
        // at 0, as the button serves the others.
        Assert.Equal(
            (0, stages[2].Deliveries + 1, stages[^1].Deliveries + 1, stages[3].Deliveries - 1),
            (here.DeliveryCount, village.DeliveryCount, metropolis.DeliveryCount, growing.DeliveryCount));
        // At least the full 10,000,000 must remain, so no quarks were spent. More is allowed,
        // since deliveries may pay some.
        Assert.True(others.Active && Game.Owned(Quark) >= 10_000_000); // Quarks are the player's decision.
    }

    [Fact]
    public void A_town_that_grows_by_two_stages_at_once_speaks_of_the_last_one()
    {
        var town = _player.FoundTown();
        var stages = Game.Get<TownStages>();
        // One short of stage 2, with goods for all wishes: delivering them together passes stage 2
        // and reaches stage 3 in one go.
        town.DeliveryCount = stages[2].Deliveries - 1;
        Game.PayGoodsFor(town);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        Game.Press(window.Find<Button>("DeliverAllButton"));
        Game.Play(3);
        // Only the name of the later stage may be shown, and the thanks that follow must be the
        // words of stage 3 as well.
        Assert.Equal((true, "Town"), (window.Find("Risen")!.Active, window.Find<Label>("Risen").Text));
        Game.Play(2.5);
        var thanks = window.Find("Thanks")!;
        Assert.Equal(stages[3].WordsAfter(0), thanks.Find<Label>("Text").Text);

        // The next delivery doesn't interrupt it.
        Game.Fire(new RequiredCivilizationTaskSignal { UID = town.UID });
        Game.Play(1);
        Assert.Equal((true, stages[3].WordsAfter(0)), (thanks.Active, thanks.Find<Label>("Text").Text));
    }

    [Theory]
    [InlineData(61_000, 0, "Deliver 2", 2)] // The larger wish for iron would take nearly all of it.
    [InlineData(1_000_000, 1_000_000, "Deliver all", 6)]
    public void The_button_for_all_says_how_many_wishes_it_grants(int iron, int others, string text, int granted)
    {
        var town = _player.FoundTown();
        Game.Pay(Iron, iron);
        Game.Pay(Hydrogen, 100_000);
        // With others at 0 this pays nothing, so only iron and hydrogen are in stock and two
        // wishes are good trades.
        Game.PayEach(others, ResourceTypeEnum.H2S, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Electron);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        var all = window.Find<Button>("DeliverAllButton");
        Assert.Equal(text, all.Find<Label>("Text").Text);
        Game.Press(all);
        Game.Play(3);
        // A founded town starts with 0 deliveries, so its count equals the number of wishes that
        // the press granted.
        Assert.Equal(granted, town.DeliveryCount);
    }
}
