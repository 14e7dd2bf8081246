namespace Quenvell.UI;

/// <summary>What all that works by itself brings in each second, by layers and by producers, and the way to the epochs.</summary>
public sealed class SummaryWindowController : SceneComponent
{
    [Content] private readonly ScrollView _scroll = null!;
    [Content] private readonly ItemList _sections = null!;
    [Content] private readonly Label _epochLevelText = null!;
    [Content] private readonly Label _epochNameText = null!;
    [Content] private readonly Button _travelButton = null!;

    private OfflineMediator _income = null!;
    private AutomatedFields _fields = null!;
    private GameProgressManager _progress = null!;
    private SignalBus _signalBus = null!;

    public void Init(OfflineMediator income, AutomatedFields fields, GameProgressManager progress, SignalBus signalBus) =>
        (_income, _fields, _progress, _signalBus) = (income, fields, progress, signalBus);

    protected override void Created() => _travelButton.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });

    /// <summary>Reckoned once, since it takes a look at everything that works.</summary>
    protected override void Enabled()
    {
        var rates = new SummaryRates(_income);
        SummaryPart[] parts =
        [
            .. rates.HasSeveralSources ? [new SummaryPart("All in all", rates.OfAll())] : (SummaryPart[])[],
            new("Quark–gluon plasma", rates.OfGravitons(ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon), NoteFor(LayerTypeEnum.QGP)),
            new("Atoms", rates.OfGravitons(ResourceTypeEnum.Electron, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium), NoteFor(LayerTypeEnum.Atom)),
            .. rates.Producers.Select(feature => new SummaryPart(ProducerTexts.TitleOf(feature), rates.Of(feature), Nothing: NothingOf(feature.ProducerName))),
        ];
        var unit = RateUnit.For(
        [
            .. parts.SelectMany(static part => part.Rates)
                .SelectMany(static rate => (double[])[rate.Online.Net, rate.Online.Gross, rate.Offline.Net, rate.Offline.Gross]),
        ]);
        _sections.Show<Section, SummaryPart>(parts, (section, part) =>
        {
            section.Show(part.Title, part.Note, part.Rates.Count == 0 ? part.Nothing : "");
            section.Rows.Show<RateRow, SummaryRate>(
                part.Rates, (row, rate) => row.Show(rate.Resource, ResourceTexts.NameOf(rate.Resource), rate.Online, rate.Offline, unit));
        });
        _epochLevelText.Active = !_progress.IsBeyondStory;
        _epochLevelText.Text = $"{(int)_progress.CurrentGameProgressLayer}";
        _epochNameText.Text = _progress.ShownName;
        _scroll.NormalizedPosition = 1;
    }

    private static string NothingOf(string producer) => $"You don't have any <color=#00D062>{producer}</color> resources yet";

    private string NoteFor(LayerTypeEnum layer) => $"Fully automated fields: <color=#00D062> {_fields.Count(layer)}</color>";

    private sealed record SummaryPart(string Title, IReadOnlyList<SummaryRate> Rates, string Note = "", string Nothing = "");
}
