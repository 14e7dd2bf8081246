/*
 * Enabled builds one tile for each in the model and one counter for each size in the settings. A
 * click goes to Turn, which asks the manager for the size behind the tile, then reveals it and
 * lights the matching counter.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the tiles of a treasure round, and how many of each size are found.</summary>
public sealed class TreasureWindowController : SceneComponent
{
    [Content] private readonly ItemList _tiles = null!;
    [Content] private readonly ItemList _counters = null!;

    [Service] private readonly TreasureGameManager _treasure = null!;
    [Service] private readonly TreasureGameSO _settings = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _tiles.Show<TreasureTileController, int>([.. Enumerable.Range(0, _treasure.Model.Tiles.Count)], (tile, number) => tile.Show(() => Turn(tile, number)));
        _counters.Show<TreasureRewardVisualizationController, TreasureGameRewardType>([.. _settings.Rewards.Keys], static (counter, size) => counter.Show(size));
    }

    private void Turn(TreasureTileController tile, int number)
    {
        // Without a size from the manager there is nothing to reveal, so the click has no effect.
        if (_treasure.Turn(number) is not { } size) return;
        tile.Reveal(size, _settings.RotationSeconds);
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = tile.Object });
        // First throws if no counter has this size, so each size that the manager returns must be
        // a key of the rewards in the settings.
        var counter = _counters.Rows.Select(static row => row.Get<TreasureRewardVisualizationController>()!).First(counter => counter.Size == size);
        // Read after the turn, since the count chooses which light goes on.
        counter.Light(_treasure.Model.GetResourceTimesClicked(size));
    }
}
