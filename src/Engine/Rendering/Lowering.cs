namespace Corvamere.Engine;

/// <summary>
/// How things follow ground that hangs down. A vertex shader names the kind in a line such as <c>#pragma lowered ends</c>. Lowering whole instances is much
/// cheaper than doing it in the shader for each corner.
/// </summary>
public enum Lowering
{
    /// <summary>The shader lowers each corner itself.</summary>
    Corners,

    /// <summary>The whole instance is lowered by the position at the start of <see cref="Instance.A"/>.</summary>
    Point,

    /// <summary>Like <see cref="Point"/>, for marks with four corners. The shader lowers the corners of a <see cref="Mesh.Cloth"/>.</summary>
    Mark,

    /// <summary>The positions at the start of <see cref="Instance.A"/> and <see cref="Instance.B"/> are lowered.</summary>
    Ends,

    /// <summary>Both ends of an <see cref="Instance.Strand"/> are lowered.</summary>
    Strand,

    /// <summary>The whole solid is lowered by its position.</summary>
    Solid,
}
