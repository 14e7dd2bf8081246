namespace Quenvell.Game;

/// <summary>What the player can do next with what his absence has brought.</summary>
public sealed class AbsenceUse(NextUpgrade upgrades, WayToPromise way, SignalBus signalBus)
{
    /// <summary>"enough for a city on Tolvennab" or "enough quarks for an upgrade: more storage", and what leads there. Null if there is nothing.</summary>
    /// <param name="gains">What the absence has brought.</param>
    /// <param name="town">What a town can become with it, if one can.</param>
    public (string Text, Action Lead)? Find(IReadOnlyDictionary<ResourceTypeEnum, int> gains, Promise? town)
    {
        if (town is not null) return ($"enough for {char.ToLowerInvariant(town.Name[0])}{town.Name[1..]}", () => way.Take(town));
        var window = new WindowSignal { WindowType = WindowTypeEnum.UpgradesWindow, State = true };
        return upgrades.TellUse(gains.GetValueOrDefault(ResourceTypeEnum.Quark)) is { Length: > 0 } use ? (use, () => signalBus.Fire(window)) : null;
    }
}
