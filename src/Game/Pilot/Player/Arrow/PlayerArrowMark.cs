namespace Quenvell.Game;

/// <summary>The position of the arrow, so that labels on the ground can make room for it. It is null if the arrow is faint or invisible.</summary>
public sealed class PlayerArrowMark
{
    public Vector3? Place { get; set; }

    public Vector3 Goal { get; set; }
}
