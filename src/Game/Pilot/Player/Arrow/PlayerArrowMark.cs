#pragma warning disable CA1822
namespace Quenvell.Game;

public sealed class PlayerArrowMark
{
    public Vector3? Place => null;
}
