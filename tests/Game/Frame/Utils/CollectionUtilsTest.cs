namespace Quenvell.Tests;

public sealed class CollectionUtilsTest
{
    [Fact]
    public void Maps_are_added_and_subtracted_in_the_order_of_their_keys()
    {
        var first = Map(("A", 1), ("B", 2));
        Assert.Equal([new("A", 1), new("B", 5), new("C", 4)], CollectionUtils.AddDictionaryByKeys(first, Map(("B", 3), ("C", 4))));
        Assert.Equal([new("A", 1), new("B", -1), new("C", -4)], CollectionUtils.SubDictionaryByKeys(first, Map(("B", 3), ("C", 4))));
        Assert.Equal([new("A", 1), new("B", 2)], first);
    }

    [Fact]
    public void Amounts_stop_at_their_limits()
    {
        var rich = Map(("A", int.MaxValue));
        Assert.Equal(int.MaxValue, CollectionUtils.AddDictionaryByKeys(rich, rich)["A"]);
        Assert.Equal(int.MaxValue, CollectionUtils.Sum(Map(("A", int.MaxValue), ("B", 1))));
        Assert.Equal(int.MinValue, CollectionUtils.SubDictionaryByKeys(Map(("A", -5)), rich)["A"]);
        Assert.Equal(int.MaxValue, CollectionUtils.GetInvertedValuesDict(Map(("A", int.MinValue)))["A"]);
        Assert.Equal(int.MaxValue, CollectionUtils.MultiplyDictionaryValues(Map(("A", 3_000_000)), 3_000)["A"]);
    }

    [Fact]
    public void Multiplying_cuts_fractions_and_changes_the_map_itself()
    {
        var map = Map(("A", 3), ("B", -3));
        Assert.Same(map, CollectionUtils.MultiplyDictionaryValues(map, 1.5));
        Assert.Equal(Map(("A", 4), ("B", -4)), map);
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(1, 1, 0, 0)]
    [InlineData(5, 2, 1, 2)]
    [InlineData(7, 4, 1, 2)]
    [InlineData(8, 5, 1, 2)]
    [InlineData(int.MaxValue, 5, 1, 2)]
    public void Taking_in_turns_splits_the_map(int count, int a, int b, int c)
    {
        var stored = Map(("A", 5), ("B", 1), ("C", 2));
        var (taken, rest) = CollectionUtils.SelectFirstNCountRoundRobin(stored, count);
        Assert.Equal(Map(("A", a), ("B", b), ("C", c)), taken);
        Assert.Equal(stored, CollectionUtils.AddDictionaryByKeys(taken, rest));
        Assert.Equal(8, CollectionUtils.Sum(stored));
    }

    private static Dictionary<string, int> Map(params (string Key, int Amount)[] pairs) => pairs.ToDictionary(pair => pair.Key, pair => pair.Amount);
}
