namespace Quenvell.Game;

/// <summary>All input actions, grouped by scene. Only the map that <see cref="InputMaps"/> has enabled reacts.</summary>
public sealed class PlayerActions
{
    public GameMapActions GameMap { get; } = new();

    public UIMapActions UIMap { get; } = new();

    public GameProgressMapActions GameProgressMap { get; } = new();

    public MemoryGameMapActions MemoryGameMap { get; } = new();

    public PhysicsTableMapActions PhysicsTableMap { get; } = new();

    public ActionMap? Find(InputMapEnum map) => map switch
    {
        InputMapEnum.Game => GameMap,
        InputMapEnum.UI => UIMap,
        InputMapEnum.GameProgress => GameProgressMap,
        InputMapEnum.MemoryGame => MemoryGameMap,
        InputMapEnum.PhysicsTable => PhysicsTableMap,
        _ => null,
    };
}
