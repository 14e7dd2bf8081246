namespace Quenvell.Game;

/// <summary>How particles stand together that dance.</summary>
internal enum FigureEnum
{
    Ring,
    Comet,
    Spiral,
    Trios,

    /// <summary>Great ones, for a whole load.</summary>
    Galaxy,
    Shells,
}
