namespace Quenvell.UI;

/// <summary>The total gains of an absence. The amounts count up when the player sees them, and again when the player doubles them.</summary>
public sealed class AbsenceSum : SceneComponent
{
    /// <summary>How many gains fit into the row. The others are only shown with their sources.</summary>
    private const int MostGains = 5;

    private const float SecondsToCount = 0.9f, SecondsToAppear = 0.25f;

    [Service] private readonly Savings _savings = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly Tweens _tweens = null!;

    private Tween? _counting;
    private Action? _explain;
    private string _more = "";
    private (ResourceTypeEnum Resource, int From, int To)[] _gains = [];

    private Section Section => Object.Get<Section>()!;

    /// <summary>Begins with what a mission lacked in the evening. Rare resources, of which a few are much, come before large amounts of others.</summary>
    /// <param name="before">The amounts that the player has already seen.</param>
    /// <param name="explain">Shows where the gains come from, or hides it again.</param>
    public void Show(AbsenceReport news, Dictionary<ResourceTypeEnum, int> before, Action explain)
    {
        var gains = news.Gains;
        Object.Active = gains.Count > 0;
        (_more, _explain) = (AbsenceTexts.TellMore(news, gains.Count - MostGains), explain);
        _gains =
        [
            .. gains.OrderByDescending(gain => _savings.Of(gain.Key) > Math.Max(0, _wallet.ReturnResourceValue(gain.Key) - gain.Value))
                .ThenByDescending(gain => _wallet.GetResourceDetails(gain.Key)?.ResourceGroupType == ResourceGroupTypeEnum.Specials)
                .ThenByDescending(static gain => gain.Value).Take(MostGains)
                .Select(gain => (gain.Key, before.GetValueOrDefault(gain.Key), gain.Value)),
        ];
        Count(0);
        if (Object.ActiveInTree) Enabled();
    }

    /// <param name="isExplained">Whether the player sees where the gains come from.</param>
    public void ShowLink(bool isExplained) => Section.Show("From your machines", isExplained ? "Less" : _more, lead: _explain);

    /// <summary>Returns the cell of the resource, or the link to the gains without a cell.</summary>
    public Widget Find(ResourceTypeEnum resource) =>
        Section.Rows.Rows.Cast<Widget>().FirstOrDefault(cell => cell.ActiveInTree && cell.Get<IconTextBox>()!.ResourceType == resource)
        ?? Object.Find<Widget>("Note");

    protected override void Enabled()
    {
        _counting?.Stop();
        _counting = _tweens.Value(0, 1, SecondsToCount, Count, WhileEnabled).Eased(Ease.CubicOut).After(SecondsToAppear);
    }

    private void Count(float part) => Section.Rows.Show<ResourceCell, (ResourceTypeEnum Resource, int From, int To)>(_gains, (cell, gain) =>
        cell.ShowGain(gain.Resource, Math.Round(double.Lerp(gain.From, gain.To, part))));
}
