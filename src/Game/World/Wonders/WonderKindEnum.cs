namespace Quenvell.Data;

/// <summary>
/// The wonders. Five are below the ground of the quantum layers, the next six are clouds of gas in space, and the others are smaller things on the way there.
/// </summary>
public enum WonderKindEnum
{
    /// <summary>Strings in a knot, with light running through them.</summary>
    Knot,

    /// <summary>A pulsating sphere in a swarm of lights.</summary>
    Sphere,

    /// <summary>Crystals that grow up towards the ground.</summary>
    Crystals,

    /// <summary>A whirl that leads far down.</summary>
    Shaft,

    /// <summary>Two spires with a curtain of light and occasional lightning between them.</summary>
    Veil,

    /// <summary>An eye.</summary>
    Eye,

    /// <summary>A butterfly with two wings.</summary>
    Butterfly,

    /// <summary>A heart that beats around young stars.</summary>
    Heart,

    /// <summary>A ring of stars around an old golden core.</summary>
    Ring,

    /// <summary>A dome with long arms.</summary>
    Medusa,

    /// <summary>Threads that a star has ejected.</summary>
    Lace,

    Nebula,
    Cluster,

    /// <summary>The shell of an old star.</summary>
    Shell,

    Pulsar,
    Comet,

    /// <summary>A galaxy far below.</summary>
    Galaxy,

    /// <summary>A star that explodes far below. It is there only for some seconds.</summary>
    Nova,

    /// <summary>A lane between two towns that trade.</summary>
    Lane,
}
