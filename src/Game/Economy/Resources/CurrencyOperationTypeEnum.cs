namespace Quenvell.Data;

/// <summary>What is done to a currency.</summary>
public enum CurrencyOperationTypeEnum
{
    None = 0,
    Add = 1,
    Set = 2,
}
