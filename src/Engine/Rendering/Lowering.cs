namespace Corvamere.Engine;

/// <summary>
/// How things hang down with the ground they are over. A vertex shader says it in a line such as <c>#pragma lowered ends</c>:
/// to lower whole instances costs far less than to have it reckon that for each corner.
/// </summary>
public enum Lowering
{
    /// <summary>By the shader, each by itself.</summary>
    Corners,

    /// <summary>All of it, by the place that <see cref="Instance.A"/> starts with.</summary>
    Point,

    /// <summary>All of a mark with four corners; a <see cref="Mesh.Cloth"/> follows the ground.</summary>
    Mark,

    /// <summary>The places that <see cref="Instance.A"/> and <see cref="Instance.B"/> start with.</summary>
    Ends,

    /// <summary>Both ends of an <see cref="Instance.Strand"/>.</summary>
    Strand,

    /// <summary>All of a solid, by its place.</summary>
    Solid,
}
