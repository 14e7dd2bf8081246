using Microsoft.Extensions.Time.Testing;

namespace Quenvell.Tests;

public sealed class PromisesTest
{
    [Fact]
    public void Who_comes_each_day_never_finds_the_same_sort_of_thing_first_twice_in_a_row()
    {
        var clock = new FakeTimeProvider();
        var promises = new Promises(() => [new Waiting(PromiseKindEnum.Capsule, PromiseKindEnum.Wish, PromiseKindEnum.Star)], clock);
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

    private sealed class Waiting(params PromiseKindEnum[] kinds) : IPromises
    {
        public IEnumerable<Promise> FindPromises() => kinds.Select(static kind => new Promise(kind, "", ""));
    }
}
