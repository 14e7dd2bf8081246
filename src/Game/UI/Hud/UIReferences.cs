namespace Quenvell.UI;

/// <summary>Gathers all that is marked with a <see cref="UIReference"/> below it, and hands it over when the interface is complete.</summary>
public sealed class UIReferences : SceneComponent
{
    private readonly Dictionary<UITypeEnum, SceneObject> _references = [];
    private SignalBus _signalBus = null!;

    public IReadOnlyDictionary<UITypeEnum, SceneObject> References => _references;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Started()
    {
        foreach (var reference in Object.GetAllInChildren<UIReference>()) _references.Add(reference.Type, reference.Object);
        _signalBus.Fire(new UIInitializerSignal { UIReferences = this });
    }
}
