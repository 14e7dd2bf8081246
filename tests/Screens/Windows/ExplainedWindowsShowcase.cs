using static Quenvell.Data.DialogueTypeEnum;
using static Quenvell.UI.WindowTypeEnum;

namespace Quenvell.Screens;

/// <summary>Opens the windows and lets the guide speak, and lights what he speaks of.</summary>
internal sealed class ExplainedWindowsShowcase(ThirdWeek week, WindowOpenings openings, TutorialsSO lessons, SignalBus signalBus) : IInitializable, IScreenSeries
{
    private readonly Dictionary<DialogueTypeEnum, WindowTypeEnum> _windows = new()
    {
        [QuestWindowIntroduction] = QuestWindow,
        [GravityFieldUpgradeIntroductionDialogue] = GravityFieldsUpgradeWindow,
        [UpgradesWindowIntroduction] = UpgradesWindow,
        [LevelPassTutorialDialogue] = LevelPassWindow,
        [CompendiumExplainTutorialDialogue] = CompendiumWindow,
        [MemoryGameSummaryTutorialDialogue] = MemoryGameSummaryWindow,
        [MemoryGameRefillEntriesDialogue] = MemoryGameWindow,
        [BlackHoleUpgradesTutorialSecondDialogue] = UpgradeBlackHoleWindow,
        [HadronColliderWindowIntroductionTutorialDialogue] = HadronColliderWindow,
        [HadronColliderWindowOSATutorialDialogue] = HadronColliderWindow,
        [HadronColliderWindowMultiplierTutorialDialogue] = HadronColliderWindow,
        [PlanetSelectionWindowTutorialDialogue] = PlanetTypeSelectionWindow,
        [PlanetConfigurationTutorialDialogue] = PlanetConfigurationWindow,
        [MixerIntroductionTutorialDialogue] = FactoryWindow,
        [CivilizationConfigurationTutorialDialogue] = CivilizationConfiguration,
        [CivilizationConfigurationRequirementsTutorialDialogue] = CivilizationConfiguration,
        [CivilizationDetailsTutorialDialogue] = CivilizationDetailsWindow,
        [ResearchStationIntroductionTutorialDialogue] = ResearchStationWindow,
    };

    public IReadOnlyList<string> Names => week.HasBegun ? [.. _windows.Keys.Select(static dialogue => $"{dialogue}")] : [];

    public void Initialize() => week.Begin();

    public void Show(string name)
    {
        var dialogue = Enum.Parse<DialogueTypeEnum>(name);
        signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
        openings.Open(_windows[dialogue]);
        var steps = lessons.Tutorials.Values.Select(static lesson => lesson.TutorialSteps).First(steps => steps.Exists(step => step.DialogueType == dialogue))
            .SkipWhile(step => step.DialogueType != dialogue).ToList();
        signalBus.Fire(new DialogueSignal { DialogueType = dialogue, BlockInput = steps[0].BlockInput, IsSave = false });
        var lit = steps.TakeWhile(step => step == steps[0] || step.DialogueType == DialogueTypeEnum.None).SelectMany(static step => step.UIElements).FirstOrDefault();
        signalBus.Fire(new HighlightElementSignal { UIElementToHighlight = lit, IsHighlighted = lit != UITypeEnum.None });
    }
}
