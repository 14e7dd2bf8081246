/*
 * Numbers three currencies from 1, so an unset field reads None.
 */
namespace Quenvell.Data;

public enum CurrencyTypeEnum
{
    None = 0,
    StarCore = 1,
    Tachyon = 2,
    Skipits = 3,
}
