namespace Quenvell.Game;

/// <summary>How particles stand together that dance.</summary>
internal enum FigureEnum
{
    Ring,
    Comet,
    Spiral,
    Trios,

    /// <summary>A great one, for a whole load.</summary>
    Galaxy,

    /// <summary>Electrons around a nucleus. There is nothing else in the layer of atoms.</summary>
    Shells,
}
