using Microsoft.Extensions.Time.Testing;

namespace Quenvell.Tests;

public sealed class PromisesTest
{
    [Fact]
    public void Who_comes_each_day_never_finds_the_same_sort_of_thing_first_twice_in_a_row()
    {
        var clock = new FakeTimeProvider();
        var promises = new Promises(() => [new Known(Waiting(PromiseKindEnum.Capsule), Waiting(PromiseKindEnum.Wish), Waiting(PromiseKindEnum.Star))], clock);
        Promise[] ready = [new Promise(PromiseKindEnum.Planet, "", "")];
        var before = PromiseKindEnum.Product;
        for (var day = 0; day < 10; day++)
        {
            var kept = promises.FindKept(ready);
            Assert.Equal(4, kept.Distinct().Count());
            Assert.NotEqual(before, kept[0].Kind);
            before = kept[0].Kind;
            clock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void What_has_the_same_name_is_one_reason_to_come_back()
    {
        var known = new Known(
            new(PromiseKindEnum.Wish, "Swarmers", "", 7200), new(PromiseKindEnum.Wish, "Swarmers", "", 3600),
            new(PromiseKindEnum.Recipe, "Carbon-14", "", 9000));
        var due = new Promises(() => [known], TimeProvider.System).FindDue(3);
        Assert.Equal([("Swarmers", 3600), ("Carbon-14", 9000)], due.Select(static promise => (promise.Name, promise.SecondsLeft)));
    }

    private static Promise Waiting(PromiseKindEnum kind) => new(kind, "", "");

    private sealed class Known(params Promise[] promises) : IPromises
    {
        public IEnumerable<Promise> FindPromises() => promises;
    }
}
