namespace Quenvell.UI;

/// <summary>Shows and hides all billboards together. Behind an open window they are out of sight.</summary>
public sealed class BillboardDiegeticContainerController : SceneComponent
{
    private WindowsModel _windows = null!;
    private SignalBus _signalBus = null!;

    public void Init(WindowsModel windows, SignalBus signalBus) => (_windows, _signalBus) = (windows, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<BillboardDiegeticsContainerActivateSignal>(OnActivate, Object.Lifetime);
        _signalBus.Subscribe<TutorialBillboardDiegeticsDisableSignal>(HideBillboards, Object.Lifetime);
    }

    protected override void Updated() => ((Widget)Object).Alpha = _windows.CoversWorld ? 0 : 1;

    private void OnActivate(BillboardDiegeticsContainerActivateSignal signal) => Object.Active = signal.State;

    private void HideBillboards()
    {
        foreach (var billboard in Object.GetAllInChildren<BillboardDiegetic>()) billboard.Object.Active = false;
    }
}
