namespace Quenvell.Data;

/// <summary>What can be seen in the deep.</summary>
public enum WonderKindEnum
{
    /// <summary>Strings in one knot, with light that runs through them.</summary>
    Knot,

    /// <summary>A sphere that breathes, amid a shoal of lights.</summary>
    Sphere,

    /// <summary>Crystals that grow towards the glass.</summary>
    Crystals,

    /// <summary>A whirl that falls far down.</summary>
    Shaft,

    /// <summary>Two spires with a curtain of light between them, and lightning now and then.</summary>
    Veil,

    /// <summary>Among the stars: a great eye of gas.</summary>
    Eye,

    /// <summary>Two wings of gas.</summary>
    Butterfly,

    /// <summary>A heart that beats around young stars.</summary>
    Heart,

    /// <summary>A ring of stars around an old golden heart.</summary>
    Ring,

    /// <summary>A dome of gas with long arms.</summary>
    Medusa,

    /// <summary>Threads of gas that a star has thrown off.</summary>
    Lace,
}
