/*
 * Tells whether an operation on a collection adds or removes; opening a capsule reports Remove.
 */
namespace Quenvell.Data;

public enum CollectionOperationTypeEnum
{
    None = 0,
    Add = 1,
    Remove = 2,
}
