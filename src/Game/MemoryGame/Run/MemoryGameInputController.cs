namespace Quenvell.Game;

/// <summary>Finds the cell under a press.</summary>
public sealed class MemoryGameInputController(PlayerActions actions, MemoryGameCamera camera, MemoryGameStateModel model, SignalBus signalBus)
    : IInitializable, IDisposable
{
    public void Initialize() => actions.MemoryGameMap.Contact.Performed += OnContact;

    public void Dispose() => actions.MemoryGameMap.Contact.Performed -= OnContact;

    private void OnContact()
    {
        var ray = camera.View.Ray(actions.MemoryGameMap.Pointer.Value);
        if ((Find(ray, isRaised: true) ?? Find(ray, isRaised: false)) is { } cell) signalBus.Fire(new CellTapSignal { CellController = cell });
    }

    private CellController? Find(Ray ray, bool isRaised)
    {
        if (ray.AtHeight(isRaised ? CellController.RaisedHeight : 0) is not { } point) return null;
        return model.Cells.Find(cell => cell.IsRaised == isRaised && IsOver(point - cell.Position));
    }

    private static bool IsOver(Vector3 offset) => MathF.Max(MathF.Abs(offset.X), MathF.Abs(offset.Z)) <= MemoryGameStateModel.GridOffset / 2;
}
