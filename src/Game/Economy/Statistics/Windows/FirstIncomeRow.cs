/*
 * Offers the next step towards a first income. Show must run before the button is of use, since it
 * looks for a free place and keeps it for the click.
 */
namespace Quenvell.UI;

/// <summary>Says what would bring the player their first income, and leads there, or to the quests that unlock it.</summary>
public sealed class FirstIncomeRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    [Service] private readonly FieldPurchases _fields = null!;
    [Service] private readonly FieldAutomation _automation = null!;
    [Service] private readonly WayToPlace _way = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// Null when no free place was found; the button then leads to the quests.
    /// </summary>
    private MissionPlace? _place;

    public void Show()
    {
        // Searched at each Show, because places may have been taken since the last one. Label,
        // texts and click all depend on this one result.
        _place = _fields.FindFree(StructureTypeEnum.ConveyorBelt);
        _goButton.Find<Label>("Text").Text = _place is null ? "Quests" : "Go there";
        (_name.Text, _note.Text) = _automation.IsUnlocked(StructureTypeEnum.ConveyorBelt)
            ? (_place?.FirstStep ?? "Build a cosmic string", "Gravitons catch particles, and cosmic strings carry them home")
            : ("Cosmic strings will bring income", $"They come with the quest \"{_automation.GetOpening(StructureTypeEnum.ConveyorBelt)}\"");
    }

    /// <summary>
    /// Attached once, but reads the place at the click, so the button follows the latest Show. The
    /// summary closes first in both cases.
    /// </summary>
    protected override void Created() => _goButton.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.SummaryWindow));
        if (_place is null) _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.QuestWindow));
        else _way.Take(_place);
    };
}
