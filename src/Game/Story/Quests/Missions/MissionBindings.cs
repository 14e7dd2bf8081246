namespace Quenvell.Game;

/// <summary>Lets a feature declare in its installer what advances the missions about it, and where they are done.</summary>
public static class MissionBindings
{
    /// <summary>Each signal is one step: <c>bind.Mission&lt;CreateStarburstRegionSignal&gt;(MissionTypeEnum.CreateStarburstRegion)</c>.</summary>
    public static void Mission<TSignal>(this Bindings bind, MissionTypeEnum kind) => bind.Mission<TSignal>(kind, static (_, _) => 1);

    /// <summary>Each signal advances the mission by <paramref name="gain"/>, which returns 0 if the mission is about something else.</summary>
    public static void Mission<TSignal>(this Bindings bind, MissionTypeEnum kind, Func<MissionSO, TSignal, int> gain) =>
        bind.Given<MissionRule>(new MissionRule<TSignal>(kind, static _ => null, gain));

    /// <summary>
    /// The mission counts what the player has, so that what they had before the mission opened isn't lost. Without a <paramref name="gain"/> this is counted
    /// again at each signal. Of several open missions of the kind only the first is counted when it opens, unless <paramref name="countsEach"/> is true.
    /// </summary>
    public static void Mission<TSignal, TService>(
        this Bindings bind, MissionTypeEnum kind, Func<MissionSO, TService, int?> count, Func<MissionSO, TSignal, TService, int>? gain = null,
        bool countsEach = false)
        where TService : class => bind.Given<MissionRule, TService>(service => new MissionRule<TSignal>(
            kind, mission => count(mission, service.Value), gain is null ? null : (mission, signal) => gain(mission, signal, service.Value))
        {
            CountsEach = countsEach,
        });
}
