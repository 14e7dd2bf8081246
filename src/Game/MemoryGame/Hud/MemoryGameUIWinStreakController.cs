/*
 * Shows the level of a run as a bar divided evenly among the stars. A toggle clears the bar and
 * all stars, and each progress signal then sets the bar and, at the end of a streak, lights one
 * star after a delay.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>A bar that grows with each level, with a star for each win streak.</summary>
public sealed class MemoryGameUIWinStreakController : SceneComponent
{
    private const double SecondsToGrow = 1;

    [Content] private readonly Gauge _progressBarImage = null!;
    [Content] private readonly SceneObject _diodes = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;

    private Gradient _off;

    private IReadOnlyList<SceneObject> Diodes => _diodes.Children;

    protected override void Created()
    {
        // Reads the unlit colour from the first star, so this must happen before any star turns
        // gold.
        _off = ((Image)Diodes[0]).Tint;
        _signalBus.Subscribe<MemoryGameUIWinStreakToggleSignal>(OnToggle, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIWinStreakUpdateProgressSignal>(signal => _waits.Start(() => Grow(signal)), Object.Lifetime);
    }

    private void OnToggle(MemoryGameUIWinStreakToggleSignal signal)
    {
        // Clears the stars on hiding as well as on showing, so no gold is left over for the next
        // run.
        foreach (var diode in Diodes.OfType<Image>()) diode.Tint = _off;
        _progressBarImage.Value = 0;
        Object.Active = signal.State;
    }

    private async Task Grow(MemoryGameUIWinStreakUpdateProgressSignal signal)
    {
        // The bar is full when every star is reached: with 5 stars and 3 levels for each, level 6
        // fills 6 / 15 = 0.4.
        _progressBarImage.Value = Math.Min(1, (float)signal.Level / (signal.WinStreakPerLevel * Diodes.Count));
        // Only a level that completes a streak goes on, such as 3 or 6 with 3 levels for each
        // star. Streaks beyond the last star have nothing to light.
        if (signal.Level % signal.WinStreakPerLevel != 0 || signal.WinStreakLevel > Diodes.Count) return;
        // Gives the bar time to reach the star before it lights up.
        await _waits.Seconds(SecondsToGrow, WhileEnabled);
        // Streaks count from 1 and the list from 0.
        var star = (Image)Diodes[signal.WinStreakLevel - 1];
        star.Tint = Palette.Gold;
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.MemoryGameWinStreak, EmitterRect = star });
    }
}
