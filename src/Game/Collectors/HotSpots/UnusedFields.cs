namespace Quenvell.Game;

/// <summary>
/// Removes far fields without anything of the player from the saved game, at each start and on each journey to another layer. A long flight passes hundreds of
/// them.
/// </summary>
public sealed class UnusedFields(GenericFieldsManager fields, GravitonManager gravitons, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<ChangeLayerSignal>(OnLayerChanged, lifetime);
        Forget();
    }

    private void OnLayerChanged(ChangeLayerSignal signal)
    {
        if (signal.CurrentLayerType != signal.PreviousLayerType) Forget();
    }

    private void Forget() => fields.ForgetUnused(gravitons.GravitonDataList.Select(static graviton => graviton.ParentUID).ToHashSet());
}
