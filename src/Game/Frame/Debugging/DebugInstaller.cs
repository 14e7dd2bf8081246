/*
 * Registers the actions that the debug menu offers, each with a group, a text and something to
 * run. An action is either a function that makes a signal or a callback that receives a service,
 * and neither runs during registration. Binds registers the services and the resource window, then
 * calls one method per subject, and SandboxActions adds its own group at the end. The group texts
 * become the tabs of the menu.
 */
namespace Quenvell.Game;

/// <summary>Adds the debug menu and its general actions. Other actions are added by the installers of their features.</summary>
public sealed class DebugInstaller : IBindsInstaller
{
    /// <summary>
    /// The text "10k of each" repeats this amount, so change both together.
    /// </summary>
    private const int Riches = 10_000;

    /// <summary>
    /// Feeds the two actions for all common resources and the row of +500 buttons, so an entry
    /// added here appears in all of them. Other resources are reached by name through the resource
    /// window.
    /// </summary>
    private static readonly ResourceTypeEnum[] Common =
    [
        ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Electron, ResourceTypeEnum.Photon, ResourceTypeEnum.Hydrogen,
        ResourceTypeEnum.Helium, ResourceTypeEnum.Carbon, ResourceTypeEnum.Nitrogen, ResourceTypeEnum.Oxygen, ResourceTypeEnum.Iron,
        ResourceTypeEnum.Tachyon, ResourceTypeEnum.Skipits, ResourceTypeEnum.StarCore,
    ];

    /// <summary>
    /// Each entry gets its own button and is also part of "These four", whose text has to match the
    /// number of entries.
    /// </summary>
    private static readonly StructureTypeEnum[] QuestStructures =
        [StructureTypeEnum.EntropyStructure, StructureTypeEnum.EquationStructure, StructureTypeEnum.HealingStructure, StructureTypeEnum.PlayableAreaStructure];

    public void Binds(Bindings bind)
    {
        bind.Single<DebugChecklistManager>();
        bind.Single<PerformanceMonitor>();
        bind.Window("Debugging/DebugResourceWindow.xml");
        AddResources(bind);
        AddProgress(bind);
        AddTime(bind);
        AddPlaces(bind);
        SandboxActions.Bind(bind);
    }

    private static void AddResources(Bindings bind)
    {
        const string group = "Resources";
        bind.Debug<SignalBus>(group, "10k of each", static signals => ForCommon(signals, ResourceOperationTypeEnum.Add, Riches));
        // Uses Set, since adding 0 would change nothing. Resources outside Common aren't touched.
        bind.Debug<SignalBus>(group, "Nothing", static signals => ForCommon(signals, ResourceOperationTypeEnum.Set, 0));
        // The loop variable is new in each round, so each callback keeps its own resource. That
        // capture is also why the callback can't be static.
        foreach (var resource in Common)
        {
            bind.Debug(
                group, $"{resource} +500",
                () => ResourceSignal.Add(resource, 500));
        }

        bind.Debug(group, "Any other...", static () => WindowSignal.Open(WindowTypeEnum.DebugResourceWindow));
    }

    private static void AddProgress(Bindings bind)
    {
        const string group = "Progress";
        bind.Debug(group, "Experience +2500", static () => new ExperienceSignal { Experience = 2500 });
        bind.Debug<QuestManager>(group, "Reach all missions", static quests => quests.ReachOpenMissions());
        bind.Debug(group, "Unlock features", static () => new UnlockAllFeaturesSignal());
        bind.Debug("Quests", "Load anew", static () => new QuestProgressSignal());
        // Reads the quests from the enum, so a new quest gets a button without a change here.
        foreach (var quest in Enum.GetValues<QuestTypeEnum>())
        {
            if (quest is QuestTypeEnum.None) continue;
            // Quests are labelled by their number, so the one with value 3 reads "Finish 3".
            // AllQuestsDebug sends the same signal as the others and differs only in its text.
            bind.Debug(
                "Quests", quest is QuestTypeEnum.AllQuestsDebug ? "Finish all" : $"Finish {(int)quest}",
                () => new DebugQuestCompleteSignal { QuestTypeEnum = quest });
        }

        foreach (var structure in QuestStructures)
        {
            // Drops the common ending first, so PlayableAreaStructure reaches the formatter as
            // PlayableArea.
            var name = StringUtils.ToReadableFormatWithSpaces($"{structure}".Replace("Structure", "", StringComparison.Ordinal));
            bind.Debug("Build", name, () => new StructureCreationSignal { StructureType = structure, Debug = true });
        }

        // Takes the signal bus because one press has to fire several signals, while a function
        // that makes a signal returns just one.
        bind.Debug<SignalBus>("Build", "These four", static signals =>
        {
            foreach (var structure in QuestStructures) signals.Fire(new StructureCreationSignal { StructureType = structure, Debug = true });
        });
    }

    private static void AddTime(Bindings bind)
    {
        const string group = "Time and health";
        bind.Debug<DebugTimers>(group, "End all timers", static timers => timers.EndAll());
        bind.Debug<DebugTimers>(group, "Add a timer", static timers => timers.Add());
        bind.Debug<DebugTimers>(group, "Boost timers", static timers => timers.BoostAll());
        bind.Debug<DebugTimers>(group, "Log timers", static timers => timers.LogAll());
        bind.Debug(group, "Health -20", static () => new ChangePlayerHealthSignal { HealthValue = -20 });
        bind.Debug(group, "Health +100", static () => new ChangePlayerHealthSignal { HealthValue = 100 });
        bind.Debug(
            group, "Watch a video",
            static () => new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo, AdRequester = AdRequesterEnum.DebugRequester });
        bind.Debug(group, "Stop the lesson", static () => new StopTutorialSignal());
        // The four timer actions above receive this service, so it has to stay registered as long
        // as they exist.
        bind.Single<DebugTimers>();
    }

    private static void AddPlaces(Bindings bind)
    {
        const string group = "Places";
        // The cast gives the list a type, which foreach needs. The names of the layers serve as
        // button texts.
        foreach (var layer in (LayerTypeEnum[])[LayerTypeEnum.QGP, LayerTypeEnum.Atom, LayerTypeEnum.Space])
            bind.Debug<SignalBus>(group, $"{layer}", signals => JumpTo(signals, layer));
        bind.Debug(group, "Epochs", static () => new GameProgressSceneSignal { State = true });
    }

    /// <summary>The player arrives in the middle of the layer, as after a journey.</summary>
    private static void JumpTo(SignalBus signals, LayerTypeEnum layer)
    {
        signals.Fire<WormholeAnimationFirstZoomSignal>();
        signals.Fire(GameECSViewSignal.For(layer));
    }

    private static void ForCommon(SignalBus signals, ResourceOperationTypeEnum operation, double amount)
    {
        // Fires one signal per resource, so a single press reaches the listeners thirteen times.
        foreach (var resource in Common) signals.Fire(new ResourceSignal { ResourceOperationType = operation, ResourceType = resource, Value = amount });
    }
}
