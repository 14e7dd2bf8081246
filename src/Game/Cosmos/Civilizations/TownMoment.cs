/*
 * Celebrates when a delivery lifts one of the player's towns to a new stage. Init must run before
 * Created, which subscribes OnDelivered on the signal bus. OnDelivered stores the people before it
 * calls Celebrate, because Write reads them for all three labels.
 */
namespace Quenvell.UI;

/// <summary>A town of the player's has become more than it was.</summary>
public sealed class TownMoment : GoldenMoment
{
    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;

    private CivilizationManager _civilizations = null!;
    private TownStages _stages = null!;
    private SignalBus _signalBus = null!;
    private CivilizationData _people = null!;

    public void Init(CivilizationManager civilizations, TownStages stages, SignalBus signalBus) =>
        (_civilizations, _stages, _signalBus) = (civilizations, stages, signalBus);

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, Object.Lifetime);
    }

    protected override void Write()
    {
        _caption.Text = _civilizations.NameOf(_people).ToUpperInvariant();
        _title.Text = $"Now a {_stages.StageOf(_people).Name.ToLowerInvariant()}";
        _next.Text = _stages.TellNext(_people);
    }

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        // HasRisen compares the stage now with that of one delivery earlier, so the delivery must
        // already be counted when the signal arrives.
        if (_civilizations.GetDataFromSave(signal.UID) is not { } people || !_stages.HasRisen(people)) return;
        _people = people;
        Celebrate();
    }
}
