namespace Quenvell.Data;

/// <summary>The currencies.</summary>
public enum CurrencyTypeEnum
{
    None = 0,
    StarCore = 1,
    Tachyon = 2,
    Skipits = 3,
}
