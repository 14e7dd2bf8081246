/*
 * Builds the summary anew each time it is enabled. FindParts turns the evaluated income into
 * parts, ShowFirstIncome decides between the period headings and the hint for beginners, and
 * ShowParts filters, sorts and displays the parts. The parts must come first, since both other
 * steps depend on which of them have rates. Nothing is refreshed while the window stays open.
 */
namespace Quenvell.UI;

/// <summary>Shows the income per second of everything that works by itself, by layers and by producers, and leads to the epochs.</summary>
public sealed class SummaryWindowController : SceneComponent
{
    [Content] private readonly ScrollView _scroll = null!;
    [Content] private readonly ItemList _sections = null!;
    [Content] private readonly Widget _periods = null!;
    [Content] private readonly FirstIncomeRow _firstIncome = null!;
    [Content] private readonly Widget _epoch = null!;
    [Content] private readonly Label _epochLevelText = null!;
    [Content] private readonly Label _epochNameText = null!;
    [Content] private readonly Button _travelButton = null!;

    [Service] private readonly OfflineMediator _income = null!;
    [Service] private readonly AutomatedFields _fields = null!;
    [Service] private readonly GravitonManager _gravitons = null!;
    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _travelButton.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });

    /// <summary>Calculated only when the window opens, since everything that produces must be evaluated.</summary>
    protected override void Enabled()
    {
        var parts = FindParts(new SummaryRates(_income));
        // One part with a rate is enough to hide the hint. The number of rows counts, not their
        // amounts.
        ShowFirstIncome(!parts.Exists(static part => part.Rates.Count > 0));
        ShowParts(parts);
        // Beyond the story only the epoch panel is hidden; its texts are still set below.
        _epoch.Active = !_progress.IsBeyondStory;
        _epochLevelText.Text = $"{(int)_progress.CurrentGameProgressLayer}";
        _epochNameText.Text = _progress.ShownName;
        _scroll.NormalizedPosition = 1;
    }

    /// <summary>
    /// Collects all parts, including empty ones, in their basic order: the sum if it is needed,
    /// both graviton layers, then the features. Whether an empty part is shown is left to
    /// ShowParts.
    /// </summary>
    private List<SummaryPart> FindParts(SummaryRates rates)
    {
        List<SummaryPart> parts = rates.NeedsSum ? [new SummaryPart(LayerTypeEnum.None, "All in all", rates.OfAll())] : [];
        parts.Add(PartOf(LayerTypeEnum.QGP, "Quark–gluon plasma", ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon));
        parts.Add(PartOf(LayerTypeEnum.Atom, "Atoms", ResourceTypeEnum.Electron, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium));
        foreach (var feature in rates.Producers)
        {
            var title = ProducerTexts.TitleOf(feature.ProducerName);
            // Features count as part of space, so one without income stays hidden until that layer
            // is open.
            parts.Add(new SummaryPart(LayerTypeEnum.Space, title, rates.Of(feature), Nothing: NothingOf(feature.ProducerName)));
        }

        return parts;

        SummaryPart PartOf(LayerTypeEnum layer, string title, params ResourceTypeEnum[] resources)
        {
            // If gravitons exist but none has a cosmic string, the empty section explains that.
            // With no gravitons, or with at least one string, this is empty and the general text
            // is used.
            var waiting = TellWaiting(_gravitons.GetGravitonDataListByLayer(layer));
            var note = $"Fully automated fields: <color=#00D062> {_fields.Count(layer)}</color>";
            return new SummaryPart(layer, title, rates.OfGravitons(resources), note, waiting.Length > 0 ? waiting : "Nothing comes in here yet");
        }
    }

    /// <summary>Parts with an income come first. Those without are left out until the player knows the layer.</summary>
    private void ShowParts(List<SummaryPart> parts)
    {
        // One unit is chosen from all net and gross rates, online and offline, so that rows can be
        // compared across sections. It includes parts that are filtered out below, but these have
        // no rates to add.
        var unit = RateUnit.For(
        [
            .. parts.SelectMany(static part => part.Rates)
                .SelectMany(static rate => (double[])[rate.Online.Net, rate.Online.Gross, rate.Offline.Net, rate.Offline.Gross]),
        ]);
        // False sorts before true, so parts with rates lead, and the stable sort keeps the order
        // of FindParts otherwise. With 2, 0 and 1 rates, the first and third part come before the
        // second, which appears only if its layer is open.
        var known = parts.Where(part => part.Rates.Count > 0 || _milestones.IsOpen(part.Layer)).OrderBy(static part => part.Rates.Count == 0);
        _sections.Show<Section, SummaryPart>([.. known], (section, part) =>
        {
            section.Show(part.Title, part.Note, part.Rates.Count == 0 ? part.Nothing : "");
            section.Rows.Show<RateRow, SummaryRate>(
                part.Rates, (row, rate) => row.Show(rate.Resource, ResourceTexts.NameOf(rate.Resource), rate.Online, rate.Offline, unit));
        });
    }

    /// <summary>
    /// The headings and the hint exclude each other. The hint is filled only when it is shown,
    /// which spares the search for a free place otherwise.
    /// </summary>
    private void ShowFirstIncome(bool isMissing)
    {
        _periods.Active = !isMissing;
        _firstIncome.Object.Active = isMissing;
        if (isMissing) _firstIncome.Show();
    }

    /// <summary>Explains why gravitons bring no income: none of them has a cosmic string yet. Otherwise empty.</summary>
    private static string TellWaiting(List<GravitonData> gravitons)
    {
        // A single graviton with a cosmic string is enough to drop the explanation, even if others
        // still wait.
        if (gravitons.Count == 0 || gravitons.Exists(static graviton => graviton.HasConveyorBelt)) return "";
        // Adds up what all gravitons of the layer store; holdings of 40 and 25 are told as 65.
        var held = NumberUtils.ToShortScale(gravitons.Sum(static graviton => graviton.CountStored()));
        return gravitons.Count == 1
            ? $"Your graviton holds <color=#00D062>{held}</color> particles. A cosmic string will bring them home."
            : $"Your {gravitons.Count} gravitons hold <color=#00D062>{held}</color> particles. Cosmic strings will bring them home.";
    }

    private static string NothingOf(string producer) => $"You don't have any <color=#00D062>{producer}</color> resources yet";

    /// <summary>
    /// Layer decides whether a part without rates is shown. Nothing is the text for that case,
    /// while Note is passed on either way.
    /// </summary>
    private sealed record SummaryPart(LayerTypeEnum Layer, string Title, IReadOnlyList<SummaryRate> Rates, string Note = "", string Nothing = "");
}
