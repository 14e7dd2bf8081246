/*
 * Wraps each change of the display in a signal, so that the code of a run needs no reference to a
 * widget. It keeps no state: the widgets that subscribe hold what is shown.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Sends the progress of a run to the widgets around the floor.</summary>
public sealed class MemoryGameUIController(MemoryGameSo settings, SignalBus signalBus)
{
    public void SetUIActive(bool isActive) => signalBus.Fire(new MemoryGameUIContainerToggleSignal { State = isActive });

    /// <summary>
    /// The colour travels as text, which MemoryGameUITimeController parses as a gradient with the
    /// invariant culture.
    /// </summary>
    public void UpdateTimeProgressBarColor(string colour) => signalBus.Fire(new MemoryGameUIUpdateColorSignal { Color = colour });

    public void UpdateTimeController(float elapsedTime, float duration, bool firstHalf) =>
        signalBus.Fire(new MemoryGameUIUpdateTimeSignal { ElapsedTime = elapsedTime, Duration = duration, FirstHalf = firstHalf });

    public void ResetTimeController() => signalBus.Fire<MemoryGameUIResetForegroundSignal>();

    public void UpdatePointsController(float points) => signalBus.Fire(new MemoryGameUIUpdatePointsSignal { Points = points });

    public void UpdateLevelController(int level) => signalBus.Fire(new MemoryGameUIUpdateLevelSignal { Level = level });

    /// <summary>
    /// The number of levels per star comes from the settings, so callers pass only the level and
    /// the stars reached.
    /// </summary>
    public void UpdateWinStreakProgressBar(int level, int winStreakLevel) => signalBus.Fire(new MemoryGameUIWinStreakUpdateProgressSignal
    {
        Level = level, WinStreakPerLevel = settings.WinStreakPerLevels, WinStreakLevel = winStreakLevel,
    });

    public void EnableWinStreakContainer() => signalBus.Fire(new MemoryGameUIWinStreakToggleSignal { State = true });

    /// <summary>
    /// Leaves State at its default, false, which hides the bar.
    /// </summary>
    public void DisableWinStreakContainer() => signalBus.Fire<MemoryGameUIWinStreakToggleSignal>();
}
