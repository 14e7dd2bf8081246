namespace Quenvell.Game;

/// <summary>The figures in which groups of particles turn.</summary>
internal enum FigureEnum
{
    Ring,
    Comet,
    Spiral,
    Trios,

    /// <summary>A large figure that fills the pilot's whole storage.</summary>
    Galaxy,

    /// <summary>Electrons around a nucleus, the only figure in the layer of atoms.</summary>
    Shells,
}
