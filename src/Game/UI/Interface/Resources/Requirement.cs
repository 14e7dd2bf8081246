/*
 * Keeps one price and compares it with the wallet when a price is shown, on enabling, and when a
 * signal reports a new balance of that resource. Each path ends in Refresh, which passes the text
 * to the IconTextBox of the same object and restyles the box, mark and sign together.
 */
namespace Quenvell.UI;

/// <summary>
/// A required amount next to the player's balance: green with a check if the balance is sufficient, otherwise red with an exclamation mark. Updated when the
/// wallet changes.
/// </summary>
public sealed class Requirement : SceneComponent
{
    [Content] private readonly Panel _mark = null!;
    [Content] private readonly Image _sign = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Styles _styles = null!;

    private (ResourceTypeEnum Resource, double Amount) _price;

    public bool IsCovered => _wallet.CheckIfPlayerHasRequiredResource(_price.Resource, _price.Amount);

    public void Show(ResourceTypeEnum resource, double amount)
    {
        _price = (resource, amount);
        Refresh();
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, WhileEnabled);
        // Balance signals don't reach it while it is disabled, so the current balance is read
        // again here.
        Refresh();
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType == _price.Resource) Refresh();
    }

    private void Refresh()
    {
        var (resource, amount) = _price;
        var owned = _wallet.ReturnResourceValue(resource);
        var look = IsCovered ? "enough" : "missing";
        var text = $"<small>{NumberUtils.ToShortScale(owned)} / </small><b><color=White>{NumberUtils.ToShortScale(amount)}</color></b>";
        // With 30 owned and a price of 50 the difference is -20, which the box hands to the
        // details window.
        Object.Get<IconTextBox>()!.Show(resource, text, owned - amount);
        _styles.Apply(Object, "cost." + look);
        _styles.Apply(_mark, "mark." + look);
        _styles.Apply(_sign, $"mark.{look}.sign");
    }
}
