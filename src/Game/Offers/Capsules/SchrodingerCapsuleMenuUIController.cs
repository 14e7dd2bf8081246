namespace Quenvell.UI;

/// <summary>Button that opens a capsule. It is visible while the player has any, and shows their number.</summary>
public sealed class SchrodingerCapsuleMenuUIController : WidgetComponent<Button>
{
    [Content] private readonly Label _countLabel = null!;

    private SchrodingerCapsuleManager _capsules = null!;
    private HudBalances _balances = null!;
    private SignalBus _signalBus = null!;

    public void Init(SchrodingerCapsuleManager capsules, HudBalances balances, SignalBus signalBus) =>
        (_capsules, _balances, _signalBus) = (capsules, balances, signalBus);

    protected override void Created()
    {
        Widget.Clicked += () => _signalBus.Fire<OpenSchrodingerCapsuleSignal>();
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, Object.Lifetime);
        _balances.AddButton(ResourceTypeEnum.SchrodingerCapsuleBlueprint, Widget, "Under \"Capsules\", at the right", Refresh);
        Refresh();
    }

    private void Refresh()
    {
        Object.Active = _capsules.GetFirstAvailableCapsule() != ResourceTypeEnum.None;
        _countLabel.Text = $"{Math.Floor(_capsules.Count)}";
    }
}
