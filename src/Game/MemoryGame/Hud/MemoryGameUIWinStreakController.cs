namespace Quenvell.MemoryGame.UI;

/// <summary>A bar that grows with each level from prize to prize.</summary>
public sealed class MemoryGameUIWinStreakController : SceneComponent
{
    private const double SecondsToGrow = 1;

    [Content] private readonly Gauge _progressBarImage = null!;
    [Content] private readonly StreakPrizes _prizes = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<MemoryGameUIWinStreakToggleSignal>(OnToggle, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIWinStreakUpdateProgressSignal>(signal => _waits.Start(() => Grow(signal)), Object.Lifetime);
    }

    private void OnToggle(MemoryGameUIWinStreakToggleSignal signal)
    {
        _prizes.Show(0);
        _progressBarImage.Value = 0;
        Object.Active = signal.State;
    }

    private async Task Grow(MemoryGameUIWinStreakUpdateProgressSignal signal)
    {
        _progressBarImage.Value = Math.Min(1, (float)signal.Level / (signal.WinStreakPerLevel * _prizes.Count));
        if (signal.Level % signal.WinStreakPerLevel != 0 || signal.WinStreakLevel > _prizes.Count) return;
        await _waits.Seconds(SecondsToGrow, WhileEnabled);
        _prizes.Show(signal.Level);
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.MemoryGameWinStreak, EmitterRect = _prizes.StarOf(signal.WinStreakLevel) });
    }
}
