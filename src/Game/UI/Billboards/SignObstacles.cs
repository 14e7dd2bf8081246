using static Quenvell.UI.SignObstacles;

namespace Quenvell.UI;

/// <summary>What a sign makes room for, besides the HUD, the player, and signs that go before it.</summary>
[Flags]
internal enum SignObstacles
{
    /// <summary>What the player is on his way to.</summary>
    GuidedGoal = 1,

    /// <summary>Where something is to be built.</summary>
    Sites = 2,
    Billboards = 4,

    /// <summary>What a billboard tells of.</summary>
    OpenThings = 8,

    /// <summary>Prices and others that keep their place.</summary>
    Labels = 16,

    /// <summary>Stars and planets, or a sign would be taken for their name.</summary>
    Worlds = 32,

    /// <summary>Fields, or a sign would be taken for their name.</summary>
    Fields = 64,
}

internal static class SignRanks
{
    public static SignObstacles FindObstacles(this SignRank rank) => rank switch
    {
        SignRank.Sight => GuidedGoal,
        SignRank.Billboard => GuidedGoal | Sites,
        SignRank.Headline => GuidedGoal | Billboards,
        SignRank.Stick or SignRank.Number => GuidedGoal | Billboards | OpenThings | Labels,
        SignRank.Signpost => GuidedGoal | Sites | Billboards | OpenThings | Labels | Worlds | Fields,
        SignRank.Name => Billboards | Labels, // It stands close to what it is called after.
        _ => throw new ArgumentOutOfRangeException(nameof(rank), rank, "Nobody has said what such a sign makes room for."),
    };
}
