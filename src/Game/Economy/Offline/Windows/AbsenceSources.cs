namespace Quenvell.UI;

/// <summary>Lists what each source has made and used during the player's absence. The list is folded at first, unless nothing came into the wallet.</summary>
public sealed class AbsenceSources : SceneComponent
{
    [Content] private readonly SceneObject _head = null!;
    [Content] private readonly Label _note = null!;

    private TimeManager _timers = null!;
    private ResourcesMediator _wallet = null!;

    public void Init(TimeManager timers, ResourcesMediator wallet) => (_timers, _wallet) = (timers, wallet);

    /// <param name="untold">News that is shown nowhere else.</param>
    public void Show(OpenOfflineRewardsWindowSignal news, IEnumerable<Promise> untold)
    {
        var products = untold.Where(IsProduct).Select(static made => made.Name).ToList();
        _note.Text = products.Count > 0 ? $"also {StringUtils.ToEnumeration(products, products.Count)}" : "";
        var sources = SourcesOf(news).Where(static source => source.Idle.Length > 0 || source.Resources.Values.Any(static amount => amount != 0)).ToList();
        Object.Active = sources.Count > 0;
        Object.Get<Fold>()!.IsOpen = news.Gains.Count == 0;
        _head.Active = news.Gains.Count > 0;
        Object.Get<Section>()!.Rows.Show<Section, Source>(sources, static (section, source) =>
        {
            section.Show(source.Title);
            section.Rows.Show<ResourceCell, KeyValuePair<ResourceTypeEnum, int>>(
                [.. source.Resources.Where(static made => made.Value > 0)],
                static (cell, made) => cell.Show(ResourceTexts.NameOf(made.Key), made.Key, made.Value));
            var remarks = section.Object.Find<Label>("Remarks");
            remarks.Text = string.Join('\n', new[] { AbsenceTexts.TellUsed(source.Resources), source.Idle }.Where(static line => line.Length > 0));
            remarks.Active = remarks.Text.Length > 0;
        });
    }

    private static bool IsProduct(Promise promise) => promise.Kind == PromiseKindEnum.Product;

    private IEnumerable<Source> SourcesOf(OpenOfflineRewardsWindowSignal news) =>
    [
        .. news.Ready.Where(IsProduct).Select(static made => new Source(made.Gain, new() { [made.Resource] = made.Amount })),
        .. news.ProducerOfflineResources.Reverse().Select(made => new Source(
            made.Value.Values.Any(static amount => amount > 0) ? ProducerTexts.NewsOf(made.Key) : ProducerTexts.TitleOf(made.Key),
            made.Value,
            ProducerTexts.TellIdle(made.Key, _timers, _wallet))),
        new(
            "Your cosmic string worked hard for you when you were away", news.GravitonOfflineResources,
            AbsenceTexts.TellMissing(news.GravitonMissingResources)),
        new(
            "Your gravitons collected the following resources to the storages", news.GravitonOfflineStorageResources,
            AbsenceTexts.TellStored(news)),
        new("Your gravity fields collected the following Tachyons - which are ready to collect on the fields!",
            new() { [ResourceTypeEnum.Tachyon] = news.GravityFieldOfflineTachyonResources }),
    ];

    private sealed record Source(string Title, Dictionary<ResourceTypeEnum, int> Resources, string Idle = "");
}
