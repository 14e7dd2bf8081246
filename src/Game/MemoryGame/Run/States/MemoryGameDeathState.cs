namespace Quenvell.MemoryGame.State;

/// <summary>Shows the right way. If the player has tapped a wrong cell, the pilot jumps there and falls.</summary>
public sealed class MemoryGameDeathState(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character, ShatteredGlass glass,
    SignalBus signalBus, Tweens tweens, GameTime time) : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.Death;

    protected override void Begin()
    {
        hud.SetUIActive(false);
        hud.ResetTimeController();
        foreach (var cell in Model.Sequence) cell.ShowNumber();
        if (Model.IncorrectCellControllerClicked is { } wrong) character.PlayMoves(Model.Land, () => Break(wrong));
        else GoOn();
    }

    private void Break(CellController cell)
    {
        cell.IsBroken = true;
        glass.Begin(cell.Position, time.Elapsed);
        Play(AudioClipTypeEnum.MemoryGameCharacterLandWrongCell);
        tweens.Sequence(WhileCurrent).Wait(settings.DelayFall).Call(() => character.Fall(GoOn));
    }

    private void GoOn() => ChangeTo(MemoryGameStateEnum.Revive);
}
