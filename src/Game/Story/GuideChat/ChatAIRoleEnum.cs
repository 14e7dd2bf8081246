namespace Quenvell.Data;

/// <summary>The sender of a message. The name in lower case is the role in the request.</summary>
public enum ChatAIRoleEnum
{
    None = 0,
    User = 1,
    Assistant = 2,
    System = 3,
    Function = 4,
}
