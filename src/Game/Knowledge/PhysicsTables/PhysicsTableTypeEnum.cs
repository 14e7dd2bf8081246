/*
 * Names the tables; None, the default, means no table.
 */
namespace Quenvell.Data;

public enum PhysicsTableTypeEnum
{
    None = 0,
    MendeleevTable = 1,
    IsotopeTable = 2,
    BosonTable = 3,
}
