namespace Quenvell.Tests;

/// <summary>A player in the memory game, who taps with the mouse.</summary>
public sealed class MemoryRun : IDisposable
{
    public MemoryRun(params object[] installers)
    {
        Game = PlayedGame.FromTitle(installers);
        Game.Play(0.5);
    }

    public PlayedGame Game { get; }

    public MemoryGameManager Memory => Game.Get<MemoryGameManager>();

    /// <summary>The floor of the current run.</summary>
    public MemoryGameStateModel Model { get; private set; } = null!;

    public MemoryGameStateEnum State { get; private set; }

    public Widget Window(WindowTypeEnum type) => (Widget)Game.FindWindow(type).Object;

    public bool IsOpen(WindowTypeEnum type) => Window(type).ActiveInTree;

    public void Open()
    {
        Game.Get<SignalBus>().Subscribe<MemoryGameChangeStateSignal>(signal => State = signal.MemoryGameState);
        Game.Fire(WindowSignal.Open(WindowTypeEnum.MemoryGameWindow));
        Game.PlayUntil(() => Game.IsLoaded(SceneTypeEnum.MemoryGame));
        Game.Play(0.5);
    }

    /// <summary>Opens the memory game and starts a run.</summary>
    public void Begin()
    {
        Open();
        Model = Game.Scene(SceneTypeEnum.MemoryGame).Find("Floor")!.Get<MemoryGameFloor>()!.Model;
        Game.Press(Window(WindowTypeEnum.MemoryGameWindow).Find<Button>("PlayButton"));
        WaitFor(MemoryGameStateEnum.PreparationTime);
    }

    public void WaitFor(MemoryGameStateEnum state) => Game.PlayUntil(() => State == state);

    /// <summary>Taps on the cell where the screen shows it.</summary>
    public void Click(CellController cell) =>
        Game.Click(Game.Host.Stage.Main!.View.ToScreen(CellLook.At(cell, Game.Get<GameTime>().Elapsed).Place));

    public void Walk()
    {
        foreach (var cell in Model.Sequence.ToArray()) Click(cell);
    }

    /// <summary>Closing the game must not log any warnings, whatever its state.</summary>
    public void Dispose()
    {
        Game.Dispose();
        Assert.Equal("", string.Join("\n", Game.Log.Warnings));
    }
}
