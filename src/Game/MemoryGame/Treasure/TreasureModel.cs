namespace Quenvell.Data;

/// <summary>The treasures under the tiles of a round, and which tiles are turned.</summary>
public sealed class TreasureModel(IReadOnlyList<TreasureGameRewardType> tiles)
{
    private readonly HashSet<int> _turned = [];

    public IReadOnlyList<TreasureGameRewardType> Tiles => tiles;

    public TreasureGameRewardType LastClickedReward { get; private set; }

    /// <summary>Fills the tiles: first with the required number of each size in random order, then with random sizes.</summary>
    public static TreasureModel Create(TreasureGameSO settings, SeededRandom random)
    {
        var pool = settings.Rewards.SelectMany(static reward => Enumerable.Repeat(reward.Key, Math.Max(0, reward.Value.SpawnQuantity))).ToArray();
        random.Shuffle<TreasureGameRewardType>(pool);
        TreasureGameRewardType[] sizes = [.. settings.Rewards.Keys];
        return new TreasureModel([.. Enumerable.Range(0, settings.Rows * settings.Columns).Select(i => i < pool.Length ? pool[i] : random.Pick(sizes))]);
    }

    public int GetResourceTimesClicked(TreasureGameRewardType size) => _turned.Count(tile => tiles[tile] == size);

    /// <summary>Returns false if the tile was already turned.</summary>
    public bool Turn(int tile)
    {
        if (!_turned.Add(tile)) return false;
        LastClickedReward = tiles[tile];
        return true;
    }
}
