/*
 * Holds a running figure for each statistic, changed only by signals and read through GetValue.
 */
namespace Quenvell.Game;

/// <summary>Keeps statistics about the game, such as how many gravitons were ever built.</summary>
public sealed class StatsManager(SaveManager saveManager, StatsConfigurationSO configuration, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.StatsManager), IInitializable
{
    /// <summary>
    /// A copy, so that updates don't alter the configured initial values.
    /// </summary>
    [SaveField] private Dictionary<StatTypeEnum, Stat> _statsDictionary = new(configuration.Stats);

    public void Initialize()
    {
        // Loaded before subscribing, so that a signal adds to the saved figures.
        LoadFields();
        signalBus.Subscribe<UpdateStatManagerSignal>(OnUpdate, lifetime);
    }

    public float GetValue(StatTypeEnum type) => _statsDictionary.GetValueOrDefault(type).Value;

    private void OnUpdate(UpdateStatManagerSignal signal)
    {
        // The group comes from the configuration, not from the saved entry. A type that neither
        // holds starts at 0 in group None, so adding -1 gives -1.
        _statsDictionary[signal.StatTypeEnum] = new Stat(
            configuration.Stats.GetValueOrDefault(signal.StatTypeEnum).StatGroup, GetValue(signal.StatTypeEnum) + signal.Value);
        SaveFields(forceImmediateWrite: false);
    }
}
