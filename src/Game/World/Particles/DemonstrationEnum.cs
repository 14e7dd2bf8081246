namespace Quenvell.Data;

/// <summary>What a law of nature does to all that drifts.</summary>
public enum DemonstrationEnum
{
    None = 0,

    /// <summary>It blazes up.</summary>
    Energy = 1,

    /// <summary>It moves closer together.</summary>
    Attraction = 2,

    /// <summary>It scatters.</summary>
    Disorder = 3,

    /// <summary>It is here and there.</summary>
    Uncertainty = 4,

    /// <summary>It rolls like the sea.</summary>
    Waves = 5,

    /// <summary>It turns around the middle and falls towards it.</summary>
    Gravity = 6,

    /// <summary>Each turns in a circle of its own.</summary>
    Dance = 7,
}
