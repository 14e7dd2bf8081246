namespace Quenvell.UI;

/// <summary>Tells the player what was made during their absence. All of it is paid already. A video pays the gains from gravitons a second time.</summary>
public sealed class OfflinePopupController : SceneComponent, IOpenedBy<OpenOfflineRewardsWindowSignal>
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly ItemList _rows = null!;
    [Content] private readonly GenericButton _button = null!;
    [Content] private readonly AdButton _adButton = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    private Dictionary<ResourceTypeEnum, int> _resourcesForAd = [];
    private int _experience;

    /// <summary>Experience for reading the report. A video doubles this too.</summary>
    public int OfflineExp { get; set; }

    public void Open(OpenOfflineRewardsWindowSignal signal)
    {
        _note.Text = $"Away time {TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(signal.Time)}";
        _rows.Show<Section, Source>(SourcesOf(signal), static (section, source) =>
        {
            section.Show(source.Title);
            section.Rows.Show<ResourceCell, KeyValuePair<ResourceTypeEnum, int>>(
                [.. source.Resources.Where(static made => made.Value != 0)],
                static (cell, made) => cell.Show(ResourceTexts.NameOf(made.Key), made.Key, TellAmount(made.Value)));
        });
        _resourcesForAd = signal.GravitonOfflineResources.Where(static made => made.Value > 0).ToDictionary();
        var isStored = signal.GravitonOfflineStorageResources.Count > 0;
        _adButton.Object.Active = signal.GravitonOfflineResources.Count > 0 && !isStored;
        _button.Find<Label>("Text").Text = isStored ? "Ok" : "Claim";
        _button.Sound = signal.Sources.Except([signal.GravitonOfflineStorageResources]).Any(static source => source.Count > 0)
            ? AudioClipTypeEnum.CollectRewards
            : AudioClipTypeEnum.RemainingButtonsClickSound;
    }

    protected override void Created()
    {
        _button.Clicked += Close;
        _adButton.Rewarded += Double;
    }

    protected override void Enabled() => _experience = OfflineExp;

    /// <summary>Pays the experience, however the window is closed.</summary>
    protected override void Disabled() => _signalBus.Fire(new ExperienceSignal { Experience = _experience });

    private static List<Source> SourcesOf(OpenOfflineRewardsWindowSignal signal)
    {
        List<Source> sources =
        [
            .. signal.ProducerOfflineResources.Reverse().Select(static made => new Source(ProducerTexts.NewsOf(made.Key), made.Value)),
            new("Your cosmic string worked hard for you when you were away", signal.GravitonOfflineResources),
            new("Your gravitons collected the following resources to the storages", signal.GravitonOfflineStorageResources),
            new("Your gravity fields collected the following Tachyons - which are ready to collect on the fields!",
                new() { [ResourceTypeEnum.Tachyon] = signal.GravityFieldOfflineTachyonResources }),
        ];
        return sources.FindAll(static source => source.Resources.Values.Any(static amount => amount != 0));
    }

    /// <summary>What was used up stands out.</summary>
    private static string TellAmount(int amount) =>
        amount < 0 ? $"<color=#FF8698>{NumberUtils.ToShortScale(amount)}</color>" : NumberUtils.ToShortScale(amount);

    private void Double()
    {
        _signalBus.Fire(new ClaimOfflineResourcesSignal { OfflineResources = _resourcesForAd });
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. _resourcesForAd.Keys], EmitterRect = (Widget)_adButton.Object });
        _experience *= 2;
        Close();
    }

    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.OfflineRewardsWindow));

    private sealed record Source(string Title, Dictionary<ResourceTypeEnum, int> Resources);
}
