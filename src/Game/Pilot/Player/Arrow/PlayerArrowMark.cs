namespace Quenvell.Game;

/// <summary>Where the arrow lies, unless it is faint: labels on the ground make room for it.</summary>
public sealed class PlayerArrowMark
{
    public Vector3? Place { get; set; }

    /// <summary>Where it leads.</summary>
    public Vector3 Goal { get; set; }
}
