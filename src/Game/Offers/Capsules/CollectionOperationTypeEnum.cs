namespace Quenvell.Data;

/// <summary>What is done to a collection.</summary>
public enum CollectionOperationTypeEnum
{
    None = 0,
    Add = 1,
    Remove = 2,
}
