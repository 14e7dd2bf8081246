using System.Collections.Concurrent;
using System.Collections.Immutable;
using Quenvell.Screens;

namespace Quenvell.Tests;

/// <summary>Whatever the saves contain, every feature must start and the player must be able to continue.</summary>
[Collection(LongPlays.Name)]
public sealed class NonsenseTest
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    // These warnings are correct: an impossible load has no effect, an unknown quest has no achievement, and a graviton without its field does nothing.
    private static readonly string[] Expected =
        ["cannot be read", "are gone", "has no ui fx", "is not parsed correctly to the AchievementType", "There appears to be broken graviton"];

    /// <summary>Loses each file of an advanced game or replaces one kind of value with nonsense, and continues the game with it.</summary>
    [Fact(Explicit = true)]
    public async Task No_value_in_a_save_stops_the_game()
    {
        var findings = new ConcurrentBag<string>();
        await Parallel.ForEachAsync(SavedNonsense.Of(Grow()), TestContext.Current.CancellationToken, async (nonsense, cancelled) =>
        {
            try
            {
                foreach (var finding in await Task.Run(() => PlayOn(nonsense), cancelled).WaitAsync(Patience, cancelled))
                    findings.Add($"{nonsense.Name}: {finding}");
            }
            catch (Exception error)
            {
                findings.Add($"{nonsense.Name}: {error}");
            }
        });
        Assert.True(findings.IsEmpty, string.Join("\n", findings));
    }

    private static ImmutableDictionary<string, byte[]> Grow()
    {
        var disk = new RecordedDisk(ImmutableDictionary<string, byte[]>.Empty);
        using var game = ThirdWeekGame.Grow(disk);
        game.Fire(new CreateStarburstRegionSignal { UID = game.Get<ThirdWeek>().Region });
        game.Do(() => game.Get<SaveManager>().SaveNow());
        return disk.States[^1];
    }

    private static List<string> PlayOn(SavedNonsense nonsense)
    {
        var disk = new RecordedDisk(nonsense.Files);
        List<string> findings;
        using (var game = ThirdWeekGame.Start(disk))
        {
            game.Host.TicksEachPicture = 30;
            Travel(game);
            OpenWindows(game);
            findings = [.. game.Log.Warnings.Where(static warning => !Expected.Any(warning.Contains))];
            game.Log.TakeErrors();
        }

        if (nonsense.IsKept && !disk.States[^1].Values.Any(static file => file.AsSpan().IndexOf(SavedNonsense.Unknown) >= 0))
            findings.Add("It is not given back to the file.");
        return findings;
    }

    /// <summary>Visits all layers, after an absence of two hours.</summary>
    private static void Travel(PlayedGame game)
    {
        game.Do(() => game.Get<Waits>().Start(() => game.Get<RunningGame>().Open(withInterface: true)));
        game.Play(1);
        game.LetPass(TimeSpan.FromHours(2));
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        game.Play(2);
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Space));
        game.Play(2.5);
        game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = ThirdWeek.Remnant });
        game.Play(2.5);
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        game.Play(2);
    }

    private static void OpenWindows(PlayedGame game)
    {
        foreach (var window in game.Get<WindowsModel>().Windows.ToArray())
        {
            try
            {
                game.Do(() => game.Get<WindowOpenings>().Open(window.WindowType));
            }
            catch (ArgumentOutOfRangeException)
            {
                // The save lacks what the window would show.
            }

            game.Tick(2);
        }
    }
}
