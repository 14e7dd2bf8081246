namespace Corvamere.Engine;

/// <summary>How a movement spreads over its time: In starts slowly, Out ends softly.</summary>
public enum Ease
{
    QuadOut,
    QuadIn,
    QuadInOut,
    Linear,
    CubicOut,
    CubicIn,
    CubicInOut,
    QuartOut,
    QuartIn,
    QuintInOut,

    /// <summary>Shoots a little over its end and comes back.</summary>
    BackOut,

    /// <summary>Swings around its end until it rests.</summary>
    ElasticOut,

    /// <summary>Soft at both ends; also the usual shape of a fade between two thresholds.</summary>
    Smooth,
}
