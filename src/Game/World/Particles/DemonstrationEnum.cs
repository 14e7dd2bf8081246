namespace Quenvell.Data;

/// <summary>The laws of nature that particles can demonstrate.</summary>
public enum DemonstrationEnum
{
    None = 0,

    /// <summary>Particles rise and grow.</summary>
    Energy = 1,

    /// <summary>Particles move closer together.</summary>
    Attraction = 2,

    /// <summary>Particles scatter in random directions.</summary>
    Disorder = 3,

    /// <summary>Particles jump around quickly.</summary>
    Uncertainty = 4,

    /// <summary>Particles rise and sink in waves.</summary>
    Waves = 5,

    /// <summary>Particles turn around the middle and move towards it.</summary>
    Gravity = 6,

    /// <summary>Each particle moves in its own circle.</summary>
    Dance = 7,
}
