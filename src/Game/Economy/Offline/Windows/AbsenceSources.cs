namespace Quenvell.UI;

/// <summary>Shows how the gains of an absence add up, losses first, and what each source has made and used.</summary>
public sealed class AbsenceSources : SceneComponent
{
    [Content] private readonly SceneObject _account = null!;
    [Content] private readonly ItemList _balances = null!;
    [Content] private readonly ItemList _makers = null!;

    [Service] private readonly Func<IEnumerable<IProducers>> _producers = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;

    public void Show(AbsenceReport news)
    {
        _balances.Show<ResourceCell, AbsenceBalance>(
            [.. news.Balances.OrderByDescending(static balance => balance.Gain < 0).ThenByDescending(static balance => Math.Abs(balance.Gain))],
            static (cell, balance) => cell.Show(ResourceTexts.NameOf(balance.Resource), balance.Resource, AbsenceTexts.TellBalance(balance)));
        _account.Active = _balances.Count > 0;
        var sources = SourcesOf(news).Where(static source => source.Idle.Length > 0 || source.Resources.Values.Any(static amount => amount != 0)).ToList();
        _makers.Show<Section, Source>(sources, static (section, source) =>
        {
            section.Show(source.Title);
            section.Rows.Show<IconTextBox, KeyValuePair<ResourceTypeEnum, int>>(
                [.. source.Resources.Where(static made => made.Value != 0).OrderByDescending(static made => made.Value)],
                static (box, made) => box.Show(made.Key, AbsenceTexts.TellPart(made.Value)));
            var remark = section.Object.Find<Label>("Remark");
            remark.Text = source.Idle;
            remark.Active = source.Idle.Length > 0;
        });
    }

    private IEnumerable<Source> SourcesOf(AbsenceReport news) =>
    [
        .. news.Products.Select(static made => new Source(made.Gain, new() { [made.Resource] = made.Amount })),
        .. from feature in _producers().Reverse()
        let made = news.Data.Made.GetValueOrDefault(feature.ProducerName)
        where made is not null
        select new Source(
            made.Values.Any(static amount => amount > 0) ? ProducerTexts.NewsOf(feature) : ProducerTexts.TitleOf(feature.ProducerName),
            made,
            ProducerTexts.TellIdle(feature, _timers, _wallet)),
        new(
            "Your cosmic string worked hard for you when you were away", news.GravitonOfflineResources,
            AbsenceTexts.TellMissing(news.GravitonMissingResources)),
        new("Doctor Muon has doubled it", news.Data.Doubled),
        new(
            "Your gravitons collected the following resources to the storages", news.GravitonOfflineStorageResources,
            AbsenceTexts.TellStored(news)),
        new("Your gravity fields collected the following Tachyons - which are ready to collect on the fields!",
            new() { [ResourceTypeEnum.Tachyon] = news.GravityFieldOfflineTachyonResources }),
    ];

    private sealed record Source(string Title, Dictionary<ResourceTypeEnum, int> Resources, string Idle = "");
}
