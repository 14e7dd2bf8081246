/*
 * Turns scene, conversation and block signals into two flags: whether gathering is blocked and
 * whether the gauge may be seen. Set makes the flags opposites and keeps the gate closed during
 * the memory game, whatever else asks to open it. OnUpgrade and OnBlock write only the block flag,
 * so the two can disagree until the next call of Set.
 */
namespace Quenvell.Game;

/// <summary>
/// Whether the player may gather, and whether his gauge may be seen. Talks and scenes that cover the world stop both for a while.
/// </summary>
public sealed class PlayerStorageGate(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private bool _isInMemoryGame;

    public bool BlockResourceGameInteractions { get; private set; }

    public bool IsGaugeAllowed { get; private set; } = true;

    public void Initialize()
    {
        signalBus.Subscribe<UpgradeElementItemSignal>(OnUpgrade, lifetime);
        signalBus.Subscribe<ActivateEventSystemSignal>(OnActivateEventSystem, lifetime);
        signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);
        signalBus.Subscribe<GameProgressSceneSignal>(OnGameProgressScene, lifetime);
        signalBus.Subscribe<GameProgressFunnelVisualizationDestroySignal>(Open, lifetime);
        signalBus.Subscribe<MemoryGameSceneSignal>(OnMemoryGameScene, lifetime);
        signalBus.Subscribe<PhysicsTableSceneSignal>(OnPhysicsTableScene, lifetime);
        signalBus.Subscribe<PhysicsTableDestroySignal>(Open, lifetime);
        signalBus.Subscribe<PlayerStorageBlockSignal>(OnBlock, lifetime);
    }

    private void Open() => Set(true);

    /// <summary>A talk that ends in the memory game does not open it.</summary>
    private void Set(bool isOpen)
    {
        var isAllowed = isOpen && !_isInMemoryGame;
        (BlockResourceGameInteractions, IsGaugeAllowed) = (!isAllowed, isAllowed);
    }

    private void OnUpgrade(UpgradeElementItemSignal signal)
    {
        if (signal.UpgradeType == UpgradeTypeEnum.StorageCapacity) BlockResourceGameInteractions = false;
    }

    private void OnActivateEventSystem(ActivateEventSystemSignal signal) => Set(signal.State);

    private void OnConversation(UICharacterConversationSignal signal)
    {
        // Without BlockInput both flags stay as they are. With it, PushMonologue closes the gate
        // and any other state asks to open it.
        if (signal.BlockInput) Set(signal.ModifyConversationState != ModifyConversationStateEnum.PushMonologue);
    }

    private void OnGameProgressScene(GameProgressSceneSignal signal)
    {
        // Handles only the start of the scene, as GameProgressFunnelVisualizationDestroySignal
        // does the reopening through Open.
        if (signal.State) Set(false);
    }

    private void OnMemoryGameScene(MemoryGameSceneSignal signal)
    {
        // Must come before Set, which reads this field: on leaving, the old value true would keep
        // the gate closed.
        _isInMemoryGame = signal.State;
        Set(!signal.State);
    }

    private void OnPhysicsTableScene(PhysicsTableSceneSignal signal)
    {
        // Reopening is left to PhysicsTableDestroySignal.
        if (signal.State) Set(false);
    }

    private void OnBlock(PlayerStorageBlockSignal signal) => BlockResourceGameInteractions = signal.State;
}
