namespace Quenvell.UI;

/// <summary>Marks the button of a window while that sells an upgrade that the player can pay.</summary>
public sealed class UpgradesMark : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    private WindowsModel _windows = null!;
    private SignalBus _signalBus = null!;

    public void Init(WindowsModel windows, SignalBus signalBus) => (_windows, _signalBus) = (windows, signalBus);

    /// <summary>By now the windows are there, too.</summary>
    protected override void Started()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<UpgradeElementItemSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show()
    {
        var window = _windows.GetWindow(Object.Get<GenericInGameUIButton>()!.WindowType);
        _mark.Active = window?.Object.GetAllInChildren<UpgradeRow>().Exists(static row => row.CanBuy) is true;
    }
}
