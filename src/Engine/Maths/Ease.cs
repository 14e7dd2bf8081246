namespace Corvamere.Engine;

/// <summary>How a movement is spread over its time. In starts slowly, Out ends slowly.</summary>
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

    /// <summary>Goes a little beyond the end and comes back.</summary>
    BackOut,

    /// <summary>Swings around the end until it rests.</summary>
    ElasticOut,

    /// <summary>Slow at both ends. Also the usual curve for a fade between two limits.</summary>
    Smooth,
}
