namespace Quenvell.Game;

/// <summary>Finds what the player can do next with the gains of their absence.</summary>
public sealed class AbsenceUse(NextUpgrade upgrades, WayToPromise way, SignalBus signalBus)
{
    /// <summary>
    /// Text such as "enough for a city on Tolvennab" or "enough quarks for an upgrade: more storage", and what leads there. Null if there is nothing.
    /// </summary>
    /// <param name="town">What a town can become with the gains, or null.</param>
    public (string Text, Action Lead)? Find(IReadOnlyDictionary<ResourceTypeEnum, int> gains, Promise? town)
    {
        if (town is not null) return ($"enough for {PromiseTexts.NameWithin(town)}", () => way.Take(town));
        var window = WindowSignal.Open(WindowTypeEnum.UpgradesWindow);
        return upgrades.TellUse(gains.GetValueOrDefault(ResourceTypeEnum.Quark)) is { Length: > 0 } use ? (use, () => signalBus.Fire(window)) : null;
    }
}
