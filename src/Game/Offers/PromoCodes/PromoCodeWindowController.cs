namespace Quenvell.UI;

/// <summary>Lets the player enter a promo code and shows the result.</summary>
public sealed class PromoCodeWindowController : SceneComponent
{
    [Content] private readonly TextField _codeInputField = null!;
    [Content] private readonly Label _infoForUserField = null!;
    [Content] private readonly Button _redeemCodeButton = null!;

    private PromoCodes _codes = null!;
    private Waits _waits = null!;
    private ILogger<PromoCodeWindowController> _logger = null!;

    public void Init(PromoCodes codes, Waits waits, ILogger<PromoCodeWindowController> logger) => (_codes, _waits, _logger) = (codes, waits, logger);

    protected override void Created()
    {
        _redeemCodeButton.Clicked += () => _waits.Start(Redeem);
        _codeInputField.Submitted += _ => _waits.Start(Redeem);
    }

    protected override void Disabled() => _infoForUserField.Text = "";

    private async Task Redeem()
    {
        if (_codeInputField.Text.Length == 0 || !_redeemCodeButton.Interactable) return;
        _redeemCodeButton.Interactable = false;
        try
        {
            _infoForUserField.Text = await _codes.Redeem(_codeInputField.Text)
                ? "Promo code realised."
                : "There is no such code.\nCheck if it is copied properly.";
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            _logger.LogError("A code could not be redeemed: {Reason}", exception.Message);
            _infoForUserField.Text = "Nobody can check the code now.\nTry again later.";
        }
        finally
        {
            _redeemCodeButton.Interactable = true;
        }
    }
}
