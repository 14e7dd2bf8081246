using static Quenvell.UI.SignObstacles;

namespace Quenvell.UI;

/// <summary>What a sign must not cover, in addition to the HUD and signs with a higher rank.</summary>
[Flags]
internal enum SignObstacles
{
    /// <summary>The goal to which the player is being guided.</summary>
    GuidedGoal = 1,

    Sites = 2,
    Billboards = 4,

    /// <summary>The things that open billboards describe.</summary>
    OpenThings = 8,

    /// <summary>Prices and other labels that keep their place.</summary>
    Labels = 16,

    /// <summary>Stars, planets and free orbits. A sign next to them would look like their name.</summary>
    Worlds = 32,

    /// <summary>Fields. A sign next to them would look like their name.</summary>
    Fields = 64,

    /// <summary>The player with their load and golden arrow.</summary>
    Player = 128,

    /// <summary>Only the player themselves.</summary>
    Pilot = 256,
}

internal static class SignRanks
{
    public static SignObstacles FindObstacles(this SignRank rank) => rank switch
    {
        SignRank.Sight => Player | GuidedGoal,
        SignRank.Billboard => Player | GuidedGoal | Sites,
        SignRank.Headline => Pilot | Billboards | OpenThings, // Such as a building that has just been finished.
        SignRank.Caption => Player | GuidedGoal | Billboards | OpenThings | Worlds,
        SignRank.Map => Billboards, // The pilot makes way for the names of the stars.
        SignRank.Stick or SignRank.Number => Player | GuidedGoal | Billboards | OpenThings | Labels,
        SignRank.Signpost => Player | GuidedGoal | Sites | Billboards | OpenThings | Labels | Worlds | Fields,
        SignRank.Name => Player | Billboards | Labels, // A name stands close to the thing that it names.
        _ => throw new ArgumentOutOfRangeException(nameof(rank), rank, "Nobody has said what such a sign makes room for."),
    };
}
