using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>
/// A graviton out of sight gathers twenty quarks every ninety seconds, and a quarter of that in an absence of two minutes or more. The player leaves in every
/// way, and must neither lose the cycles that had begun nor get any twice.
/// </summary>
public sealed class BreaksTest : IDisposable
{
    private const int SecondsBetweenLooks = 30;

    private readonly ShownInterface _interface = new();
    private double _unloaded;

    public BreaksTest()
    {
        Game.Tick();
        Game.Automate(Game.FindField(HotSpotFieldTypeEnum.Gravity));
    }

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Theory]
    [InlineData(2, 540, 1800, 420)]
    [InlineData(6, 180, 600, 400)]
    [InlineData(10, 60, 30, 200)]
    [InlineData(10, 87, 3, 200)]
    [InlineData(10, 5, 119, 200)]
    [InlineData(10, 5, 121, 50)]
    public void Short_sittings_bring_as_much_as_long_ones(int sittings, int seconds, int away, int quarks)
    {
        for (var sitting = 0; sitting < sittings; sitting++)
        {
            for (var left = seconds; left > 0; left -= SecondsBetweenLooks) Pass(Math.Min(left, SecondsBetweenLooks));
            if (sitting % 2 == 0)
            {
                Game.Minimise(TimeSpan.FromSeconds(away));
            }
            else
            {
                Game.Restart(TimeSpan.FromSeconds(away));
                Game.Load(SceneTypeEnum.UI);
            }

            Pass(0);
        }

        Assert.Equal(quarks, Game.Owned(Quark) + _unloaded);
    }

    private void Pass(int seconds)
    {
        Game.LetPass(TimeSpan.FromSeconds(seconds));
        var graviton = Game.Get<GravitonManager>().GravitonDataList[0];
        _unloaded += graviton.CountStored();
        Game.Fire(new GravitonStorageUnloadSignal { GravitonUID = graviton.UID, ResourcesToUpdate = new(graviton.ResourcesInStorage) });
    }
}
