namespace Quenvell.UI;

/// <summary>A people that may settle on a planet: what it wants of its home, what is missing, and what the player can do about that.</summary>
public sealed class SettlerCard : SceneComponent
{
    [Content] private readonly ItemList _conditions = null!;
    [Content] private readonly Label _hint = null!;
    [Content] private readonly Widget _wanted = null!;
    [Content] private readonly Label _wantedBy = null!;

    private CivilizationConditions _wishes = null!;
    private SettlingAdvice _advice = null!;
    private Styles _styles = null!;

    public void Init(CivilizationConditions wishes, SettlingAdvice advice, Styles styles) => (_wishes, _advice, _styles) = (wishes, advice, styles);

    /// <param name="type">Which people.</param>
    /// <param name="kind">The same.</param>
    /// <param name="planet">Where it may settle.</param>
    /// <param name="wantedBy">The mission that wants it; nothing for all others.</param>
    public void Show(CivilizationTypeEnum type, CivilizationSO kind, PlanetData planet, string wantedBy)
    {
        var (card, portrait) = (Object.Get<ChoiceCard>()!, Object.Get<PlanetPortrait>()!);
        (portrait.Planet, portrait.Settlement) = (planet.StructureType, type);
        var level = kind.CivilizationElementDataArray[0];
        card.Show(kind.Name, kind.CivilizationDescription, CollectionUtils.ToAmounts(level.ResourcesProduction), level.ResourcesUpgrade);
        card.SetState(GoalStateEnum.Ready);
        var wishes = _wishes.Find(kind, planet).ToList();
        card.IsAllowed = wishes.TrueForAll(static wish => wish.IsMet);
        _conditions.Show<SettlerWish, CivilizationCondition>(wishes, (pill, wish) => pill.Show(wish, Tell));
        _hint.Text = _advice.Tell(kind, planet);
        (_wanted.Active, _wantedBy.Text) = (wantedBy.Length > 0, $"Wanted by \"{wantedBy}\"");
        _styles.Apply(Object, wantedBy.Length > 0 ? "group.wanted" : "group.plain");
    }

    /// <summary>What a wish is about, word for word.</summary>
    private void Tell(CivilizationCondition wish) => _hint.Text = $"{wish.Title}: {wish.Description}";
}
