namespace Quenvell.Game;

/// <summary>How a feature says, in its installer, what takes the missions forward that speak of it.</summary>
public static class MissionBindings
{
    /// <summary>Each signal is one step: <c>bind.Mission&lt;CreateStarburstRegionSignal&gt;(MissionTypeEnum.CreateStarburstRegion)</c>.</summary>
    public static void Mission<TSignal>(this Bindings bind, MissionTypeEnum kind) => bind.Mission<TSignal>(kind, static (_, _) => 1);

    /// <summary>Each signal is worth as much as the feature says, 0 if the mission is about something else.</summary>
    public static void Mission<TSignal>(this Bindings bind, MissionTypeEnum kind, Func<MissionSO, TSignal, int> gain) =>
        bind.Given<MissionRule>(new EventMissionRule<TSignal>(kind, gain));

    /// <summary>
    /// The mission counts what the player has, so that what he had before it opened is not lost. Without a <paramref name="gain"/>
    /// it is counted again at each signal. Of several open missions of the kind only the first is counted when it opens, unless each is.
    /// </summary>
    public static void Mission<TSignal, TService>(
        this Bindings bind, MissionTypeEnum kind, Func<MissionSO, TService, int?> count, Func<MissionSO, TSignal, TService, int>? gain = null,
        bool countsEach = false)
        where TService : class => bind.Given<MissionRule>(new CountingMissionRule<TSignal, TService>(kind, count, gain) { CountsEach = countsEach });

    /// <summary>
    /// Where errands of a kind, such as missions, are done, or null as long as nothing can be done. Kinds without a place can be done anywhere.
    /// </summary>
    public static void MissionPlace<TService>(this Bindings bind, MissionTypeEnum kind, Func<Errand, TService, MissionPlace?> find) where TService : class =>
        bind.Given<MissionPlaceRule>(new MissionPlaceRule<TService>(kind, find));
}
