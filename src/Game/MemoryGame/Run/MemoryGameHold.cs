namespace Quenvell.MemoryGame;

/// <summary>Hides or blocks parts of the game during a run. However the run ends, all of them are given back.</summary>
public sealed class MemoryGameHold(PlayerHolds holds, SignalBus signalBus) : IDisposable
{
    private Lifetime? _run;
    private Lifetime? _hud;

    public void Take()
    {
        if (_run is not null) return;
        _run = holds.Take(this, PlayerHoldEnum.Buttons | PlayerHoldEnum.Damage | PlayerHoldEnum.Billboards | PlayerHoldEnum.Joystick);
        HideHud();
        signalBus.KeepInput(InputMapEnum.MemoryGame, _run);
    }

    public void GiveBack()
    {
        if (_run is null) return;
        _run.End();
        _run = null;
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
    }

    public void HideHud()
    {
        if (_run is not null && _hud is null or { Ended: true }) _hud = holds.Take(this, PlayerHoldEnum.Hud, _run);
    }

    public void ShowHud() => _hud?.End();

    public void Dispose() => GiveBack();
}
