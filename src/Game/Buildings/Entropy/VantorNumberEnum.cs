/*
 * Identifies the six numbers; the values 1 to 6 also serve as the die's side, and CountFound
 * relies on their order.
 */
namespace Quenvell.Data;

public enum VantorNumberEnum
{
    None = 0,
    First_vantor_number = 1,
    Second_vantor_number = 2,
    Third_vantor_number = 3,
    Fourth_vantor_number = 4,
    Fifth_vantor_number = 5,
    Sixth_vantor_number = 6,
    AllVantorNumberDebug = 1000000000,
}
