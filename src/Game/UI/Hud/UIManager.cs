namespace Quenvell.UI;

/// <summary>Finds objects of the interface for the rest of the game.</summary>
public sealed class UIManager(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private IReadOnlyDictionary<UITypeEnum, SceneObject> _references = new Dictionary<UITypeEnum, SceneObject>();

    public void Initialize() => signalBus.Subscribe<UIInitializerSignal>(OnInterfaceReady, lifetime);

    /// <summary>Null for what is not there, and before the interface is.</summary>
    public SceneObject? GetUIReference(UITypeEnum type) => _references.GetValueOrDefault(type) is { Destroyed: false } found ? found : null;

    private void OnInterfaceReady(UIInitializerSignal signal) => _references = signal.UIReferences.References;
}
