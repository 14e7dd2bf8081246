namespace Quenvell.UI;

/// <summary>Button that opens a capsule. It is visible while the player has any, and shows their number.</summary>
public sealed class SchrodingerCapsuleMenuUIController : WidgetComponent<Button>
{
    [Content] private readonly Label _countLabel = null!;

    [Service] private readonly SchrodingerCapsuleManager _capsules = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Widget.Clicked += () => _signalBus.Fire<OpenSchrodingerCapsuleSignal>();
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        Object.Active = _capsules.GetFirstAvailableCapsule() != ResourceTypeEnum.None;
        _countLabel.Text = $"{Math.Floor(_capsules.Count)}";
    }
}
