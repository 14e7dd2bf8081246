namespace Quenvell.MemoryGame;

/// <summary>What a run takes from the game around it. However it ends, all of that is given back.</summary>
public sealed class MemoryGameHold(PlayerHolds holds, SignalBus signalBus) : IDisposable
{
    private Lifetime? _run;

    public void Take()
    {
        if (_run is not null) return;
        _run = holds.Take(this, PlayerHoldEnum.Damage | PlayerHoldEnum.Billboards | PlayerHoldEnum.Joystick);
        Switch(InputMapEnum.MemoryGame);
    }

    public void GiveBack()
    {
        if (_run is null) return;
        _run.End();
        _run = null;
        Switch(InputMapEnum.Game);
    }

    public void Dispose() => GiveBack();

    private void Switch(InputMapEnum inputMap)
    {
        signalBus.Fire(new ToggleInGameUISignal { IsEnabled = inputMap == InputMapEnum.Game });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = inputMap });
    }
}
