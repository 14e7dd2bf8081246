namespace Quenvell.UI;

/// <summary>Lets the player enter a promo code and shows the result.</summary>
public sealed class PromoCodeWindowController : SceneComponent
{
    [Content] private readonly TextField _codeInputField = null!;
    [Content] private readonly Label _infoForUserField = null!;
    [Content] private readonly Button _redeemCodeButton = null!;

    [Service] private readonly PromoCodes _codes = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly ILogger<PromoCodeWindowController> _logger = null!;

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
