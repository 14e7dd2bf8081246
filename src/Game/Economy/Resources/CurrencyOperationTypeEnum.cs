/*
 * Tells adding to a currency from setting it; 0 means neither.
 */
namespace Quenvell.Data;

public enum CurrencyOperationTypeEnum
{
    None = 0,
    Add = 1,
    Set = 2,
}
