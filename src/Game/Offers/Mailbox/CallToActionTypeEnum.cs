namespace Quenvell.Data;

/// <summary>What the button of a letter does.</summary>
public enum CallToActionTypeEnum
{
    None = 0,
    OpenURL = 1,
    ClaimResource = 2,
    ClaimCurrency = 3,
    ClaimItem = 4,
    ClaimPromoCode = 5,
}
