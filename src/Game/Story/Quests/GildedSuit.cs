namespace Quenvell.Game;

/// <summary>Gilds the player's suit, a part for each loose end that he was paid for, as soon as he can see it.</summary>
public sealed class GildedSuit : SceneComponent
{
    private LooseEnds _looseEnds = null!;
    private PilotPainter _painter = null!;
    private WindowsModel _windows = null!;
    private SignalBus _signalBus = null!;
    private int _shownChanges;

    public void Init(LooseEnds looseEnds, PilotPainter painter, WindowsModel windows, SignalBus signalBus) =>
        (_looseEnds, _painter, _windows, _signalBus) = (looseEnds, painter, windows, signalBus);

    protected override void Created() => _painter.Gold = _looseEnds.Gold;

    protected override void Updated()
    {
        if (_shownChanges == _looseEnds.Changes || _windows.CoversWorld) return;
        _shownChanges = _looseEnds.Changes;
        if (_looseEnds.Gold is var gold && gold == _painter.Gold) return;
        _painter.Gold = gold;
        _signalBus.Fire<SuitGildedSignal>();
        _signalBus.Fire(new PlayerVFXSignal { Type = PlayerVFXTypeEnum.RewardBurst });
    }
}
