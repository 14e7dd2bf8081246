/*
 * Checks how promises are ranked: which one makes the headline, which ones are due, which ones are
 * kept and how similar ones are gathered into one entry. Most tests build the ranking directly
 * from a fixed source of known promises and pass in what is ready as news. A clock that is moved
 * by hand stands in where the choice depends on the day. The last test runs the whole interface,
 * because there a promise has to be remembered by opening a window.
 */
using Microsoft.Extensions.Time.Testing;

namespace Quenvell.Tests;

public sealed class PromisesTest
{
    [Fact]
    public void A_daily_player_never_reads_the_same_sort_of_headline_twice_in_a_row()
    {
        var clock = new FakeTimeProvider();
        // Two kinds come from the source and two more from the news, so four kinds compete each
        // day.
        var promises = new Promises(() => [new Known(Waiting(PromiseKindEnum.People), Waiting(PromiseKindEnum.Capsule))], clock);
        Promise[] ready = [Waiting(PromiseKindEnum.Planet), Waiting(PromiseKindEnum.Star)];
        // A product is not among the four kinds on offer, so the check for a repeat cannot fail on
        // the first day.
        var before = PromiseKindEnum.Product;
        for (var day = 0; day < 10; day++)
        {
            var headline = promises.FindHeadline(ready)!.Kind;
            // The pattern after "is" covers both kinds. Only people and star are left, and as
            // neither may follow itself, they have to take turns.
            Assert.False(headline == before || headline is PromiseKindEnum.Capsule or PromiseKindEnum.Planet);
            before = headline;
            clock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void Without_news_the_greatest_of_what_waits_leads_on()
    {
        var birth = Waiting(PromiseKindEnum.BlackHole);
        // The black hole is second in the source, so the order of the list does not decide. The
        // very instance from the source must come back, not an equal one.
        Assert.Same(birth, new Promises(() => [new Known(Waiting(PromiseKindEnum.Capsule), birth)], TimeProvider.System).FindHeadline([]));
    }

    [Fact]
    public void A_town_that_can_grow_comes_before_a_planet_that_the_player_has_designed()
    {
        var promises = new Promises(() => [new Known(Waiting(PromiseKindEnum.Capsule), Waiting(PromiseKindEnum.Town))], TimeProvider.System);
        Assert.Equal(PromiseKindEnum.Town, promises.FindHeadline([Waiting(PromiseKindEnum.Planet)])!.Kind);
    }

    [Fact]
    public void News_that_leads_into_the_world_comes_before_news_with_a_window()
    {
        var clock = new FakeTimeProvider();
        var promises = new Promises(() => [new Known(Waiting(PromiseKindEnum.Building))], clock);
        // The second day shows that a building may lead twice in a row, although there is other
        // news it could alternate with.
        for (var day = 0; day < 2; day++)
        {
            Assert.Equal(PromiseKindEnum.Building, promises.FindHeadline([Waiting(PromiseKindEnum.Recipe)])!.Kind);
            clock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void The_ending_comes_before_all_else_each_day()
    {
        var clock = new FakeTimeProvider();
        var promises = new Promises(() => [new Known(Waiting(PromiseKindEnum.People), Waiting(PromiseKindEnum.Ending))], clock);
        // Like the building, the ending is exempt from the daily change of kinds; it has to win on
        // the second day too.
        for (var day = 0; day < 2; day++)
        {
            Assert.Equal(PromiseKindEnum.Ending, promises.FindHeadline([Waiting(PromiseKindEnum.Star)])!.Kind);
            clock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void The_player_is_not_sent_to_a_machine_for_what_is_in_their_wallet_already()
    {
        // With an empty source the product is the only candidate, so the result is null or an
        // empty list rather than a poor choice.
        var promises = new Promises(() => [], TimeProvider.System);
        Assert.Null(promises.FindHeadline([Waiting(PromiseKindEnum.Product)]));
        Assert.Empty(promises.FindKept([Waiting(PromiseKindEnum.Product)]));
    }

    [Fact]
    public void Promises_with_the_same_name_are_listed_once()
    {
        // Of the two promises with one name, the sooner one stays: 3600 seconds, not 7200. Three
        // are asked for, but only two are left to return.
        var known = new Known(
            new(PromiseKindEnum.Wish, "Swarmers", "", 7200), new(PromiseKindEnum.Wish, "Swarmers", "", 3600),
            new(PromiseKindEnum.Recipe, "Carbon-14", "", 9000));
        var due = new Promises(() => [known], TimeProvider.System).FindDue(3);
        Assert.Equal([("Swarmers", 3600), ("Carbon-14", 9000)], due.Select(static promise => (promise.Name, promise.SecondsLeft)));
    }

    [Fact]
    public void What_the_player_began_last_is_always_worth_coming_back_for()
    {
        // By time alone the product (1800) and the planet (3600) would come first. The recipe has
        // the highest Begun apart from the product, which is left out despite its 3, so the recipe
        // gets a place even with 32,400 seconds to go.
        var research = new Promise(PromiseKindEnum.Recipe, "Chalk", "", 32_400) { Begun = 2 };
        var known = new Known(
            new(PromiseKindEnum.People, "Swarmers", "", 9000), new(PromiseKindEnum.Planet, "Halquire b", "", 3600) { Begun = 1 }, research,
            new(PromiseKindEnum.Product, "30 iron-56", "", 1800) { Begun = 3 });
        var promises = new Promises(() => [known], TimeProvider.System);
        Assert.Equal(["Swarmers", "Chalk"], promises.FindDue(2).Select(static promise => promise.Name));
        Assert.Equal("Swarmers", promises.FindBest()!.Name);
    }

    [Fact]
    public void What_comes_today_is_a_better_reason_to_come_back_than_what_comes_tomorrow()
    {
        // The waits are 5 hours, 1.5 hours and 23 hours. The two that were begun fill both places,
        // and the sooner one comes first although the other has the higher Begun.
        var known = new Known(
            new(PromiseKindEnum.Planet, "Rovanketh b", "", 18_000) { Begun = 2 }, new(PromiseKindEnum.Expedition, "Look around", "", 5400) { Begun = 1 },
            new(PromiseKindEnum.Town, "A town", "", 82_800));
        Assert.Equal(["Look around", "Rovanketh b"], new Promises(() => [known], TimeProvider.System).FindDue(2).Select(static promise => promise.Name));
    }

    [Fact]
    public void A_town_that_can_grow_comes_before_trade_with_a_metropolis()
    {
        var trade = Waiting(PromiseKindEnum.Wish) with { Growth = 1 };
        var (city, village) = (Waiting(PromiseKindEnum.Town) with { Name = "A city" }, Waiting(PromiseKindEnum.Town) with { Name = "A village" });
        // The trade comes first in the source and must end up last, while the two towns keep the
        // order they had.
        var kept = new Promises(() => [new Known(trade, city, village)], TimeProvider.System).FindKept([]);
        Assert.Equal([city, village, trade], kept);
    }

    [Fact]
    public void All_towns_that_wait_share_an_entry_that_leads_to_the_best()
    {
        var town = Waiting(PromiseKindEnum.Town) with { Pay = "3 tachyons" };
        var planet = Waiting(PromiseKindEnum.Planet) with { Name = "Halquire e", IsHome = true };
        // The town and the wish fall into one entry, which explains the 2 in its title. The planet
        // is given first but must come out last.
        var things = Promises.Gather([planet, town, Waiting(PromiseKindEnum.Wish), Waiting(PromiseKindEnum.Star) with { Name = "Cethiro's core" }]).ToList();
        Assert.Equal(["2 towns have wishes you can grant", "Cethiro's core", "Halquire e"], things.Select(PromiseTexts.TitleOf));
        // The shared entry is the town with only its Others changed. Setting that back to 0 makes
        // the two equal by value, so its pay is still there.
        Assert.Equal(town, things[0] with { Others = 0 });
    }

    [Theory]
    [InlineData(2, "2 planets without people")]
    [InlineData(0, "Halquire 0")]
    public void Only_planets_where_a_people_would_settle_are_counted(int homes, string title)
    {
        // Planets with a number below homes are homes. With 2, the title counts two of the five;
        // with 0, the single entry carries the name of the first planet.
        var planets = Enumerable.Range(0, 5).Select(planet => Waiting(PromiseKindEnum.Planet) with { Name = $"Halquire {planet}", IsHome = planet < homes });
        Assert.Equal(title, PromiseTexts.TitleOf(Assert.Single(Promises.Gather(planets))));
    }

    [Fact]
    public void What_the_quest_window_promises_is_remembered_even_if_the_town_has_grown_further_since()
    {
        var village = new Promise(PromiseKindEnum.Town, "A village on Sarquell c", "", 7200) { Planet = new PlanetData { UID = "home" } };
        using var shown = new ShownInterface(new TestBindings(bind => bind.Given(new Promises(() => [new Known(village)], TimeProvider.System))));
        // Opening the window makes the game remember the village; without this step there would be
        // nothing to take.
        shown.Open(WindowTypeEnum.QuestWindow);
        var last = shown.Game.Get<LastPromise>();
        // The copy keeps the kind and the planet but has another name and no time left, so a match
        // by name would miss it.
        var city = village with { Name = "A city on Sarquell c", SecondsLeft = 0 };
        Assert.Same(city, last.TakeKept([Waiting(PromiseKindEnum.Letter), city]));
        // Taking the promise uses it up, so the second call finds nothing.
        Assert.Null(last.TakeKept([city]));
    }

    private static Promise Waiting(PromiseKindEnum kind) => new(kind, "", "");

    /// <summary>
    /// Hands out the same instances at each call, which the checks for identity rely on.
    /// </summary>
    private sealed class Known(params Promise[] promises) : IPromises
    {
        public IEnumerable<Promise> FindPromises() => promises;
    }
}
