/*
 * Builds the summary anew each time it is enabled: it evaluates the income once, turns it into
 * parts, and fills a section with rows for each part. Nothing is refreshed while the window stays
 * open. Two fixed parts cover gravitons, and each feature with producers adds another.
 */
namespace Quenvell.UI;

/// <summary>Shows the income per second of everything that works by itself, by layers and by producers, and leads to the epochs.</summary>
public sealed class SummaryWindowController : SceneComponent
{
    [Content] private readonly ScrollView _scroll = null!;
    [Content] private readonly ItemList _sections = null!;
    [Content] private readonly Label _epochLevelText = null!;
    [Content] private readonly Label _epochNameText = null!;
    [Content] private readonly Button _travelButton = null!;

    [Service] private readonly OfflineMediator _income = null!;
    [Service] private readonly AutomatedFields _fields = null!;
    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _travelButton.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });

    /// <summary>Calculated only when the window opens, since everything that produces must be evaluated.</summary>
    protected override void Enabled()
    {
        var rates = new SummaryRates(_income);
        // The graviton parts have a row for each resource named here, even at a rate of 0, so they
        // need no text for an empty section. A feature without resources has no rows and shows its
        // Nothing text instead.
        SummaryPart[] parts =
        [
            new("Quark–gluon plasma", rates.OfGravitons(ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon), NoteFor(LayerTypeEnum.QGP)),
            new("Atoms", rates.OfGravitons(ResourceTypeEnum.Electron, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium), NoteFor(LayerTypeEnum.Atom)),
            .. rates.Producers.Select(feature => new SummaryPart(ProducerTexts.TitleOf(feature.ProducerName), rates.Of(feature), Nothing: NothingOf(feature))),
        ];
        _sections.Show<Section, SummaryPart>(parts, static (section, part) =>
        {
            section.Show(part.Title, part.Note, part.Rates.Count == 0 ? part.Nothing : "");
            section.Rows.Show<RateRow, SummaryRate>(part.Rates, static (row, rate) => row.Show(rate.Resource, rate.Online, rate.Offline));
        });
        _epochLevelText.Text = $"{(int)_progress.CurrentGameProgressLayer}";
        _epochNameText.Text = Epochs.NameOf(_progress.CurrentGameProgressLayer);
        // Set after the sections are filled, so that the position applies to the new content.
        _scroll.NormalizedPosition = 1;
    }

    private static string NothingOf(IProducers feature) => $"You don't have any <color=#00D062>{feature.ProducerName}</color> resources yet";

    private string NoteFor(LayerTypeEnum layer)
    {
        // The total is the number of known fields if the records cover the whole area; otherwise
        // the area supplies the count.
        var (automated, all) = _fields.Count(layer);
        return $"Fully automated fields: <color=#00D062> {automated}/{all}</color>";
    }

    private sealed record SummaryPart(string Title, IReadOnlyList<SummaryRate> Rates, string Note = "", string Nothing = "");
}
