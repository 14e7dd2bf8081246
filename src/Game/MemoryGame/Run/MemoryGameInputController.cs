namespace Quenvell.Game;

/// <summary>Finds the cell under the pointer and reports presses on it. While the pilot jumps, a press speeds up the jumps.</summary>
public sealed class MemoryGameInputController(
    PlayerActions actions, MemoryGameCamera camera, MemoryGameStateModel model, PlayerCharacterMonoMemoryGameController character, SignalBus signalBus)
    : IInitializable, ITickable, IDisposable
{
    private const float AttentionInTick = 0.2f;

    public void Initialize() => actions.MemoryGameMap.Contact.Performed += OnContact;

    public void Dispose() => actions.MemoryGameMap.Contact.Performed -= OnContact;

    public void Tick()
    {
        var pointed = FindPointed();
        foreach (var cell in model.Cells)
        {
            var goal = cell == pointed && cell is { Clickable: true, IsAwake: true } ? 1 : 0;
            cell.Attention = cell.Attention.Toward(goal, AttentionInTick);
        }
    }

    private void OnContact()
    {
        if (FindPointed() is { Clickable: true } cell) signalBus.Fire(new CellTapSignal { CellController = cell });
        else character.Hurry();
    }

    private CellController? FindPointed()
    {
        var ray = camera.View.Ray(actions.MemoryGameMap.Pointer.Value);
        return Find(ray, isRaised: true) ?? Find(ray, isRaised: false);
    }

    private CellController? Find(Ray ray, bool isRaised)
    {
        if (ray.AtHeight(isRaised ? CellController.RaisedHeight : 0) is not { } point) return null;
        return model.Cells.Find((point, isRaised), static (cell, searched) => cell.IsRaised == searched.isRaised && IsOver(searched.point - cell.Position));
    }

    private static bool IsOver(Vector3 offset) => MathF.Max(MathF.Abs(offset.X), MathF.Abs(offset.Z)) <= MemoryGameStateModel.GridOffset / 2;
}
