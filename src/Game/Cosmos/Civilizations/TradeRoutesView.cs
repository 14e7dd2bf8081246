namespace Quenvell.Game;

/// <summary>
/// Shows the lanes on which the peoples trade from star to star, each in their two colours. One more people joins them with each stage of the mission that
/// asks for all of them.
/// </summary>
public sealed class TradeRoutesView : DrawnComponent
{
    private const float HalfWidth = 46;

    /// <summary>Between a star and the lane that fades towards it.</summary>
    private const float Clear = 150;

    private GalaxySectorController _sector = null!;
    private CivilizationMediator _civilizations = null!;
    private StarMediator _stars = null!;
    private QuestMediator _quests = null!;
    private SettlementPainter _settlements = null!;
    private Material _lane = null!;

    public void Init(
        GalaxySectorController sector, CivilizationMediator civilizations, StarMediator stars, QuestMediator quests, SettlementPainter settlements,
        RenderAssets assets)
    {
        (_sector, _civilizations, _stars, _quests) = (sector, civilizations, stars, quests);
        (_settlements, _lane) = (settlements, assets.Material("StarburstRegions/Constellation"));
    }

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is not { } sector) return;
        var peoples = _civilizations.GetDataFromSave();
        var trading = Math.Min(peoples.Count, _quests.CountPaid(MissionIDTypeEnum.Quest015Mission02));
        for (var i = 1; i < trading; i++)
        {
            if (StarOf(peoples[i]) is not { } star || star.ParentUID != sector) continue;
            if (FindNearest(peoples, i, star) is var (other, home)) Draw(frame, home.StarPosition, star.StarPosition, other, peoples[i]);
        }
    }

    private void Draw(Frame frame, Vector3 from, Vector3 to, CivilizationData first, CivilizationData second)
    {
        var clear = (to - from).Direction() * Clear;
        if (!frame.View.Sees((from + to) / 2, Vector3.Distance(from, to) / 2)) return;
        var colours = (From: _settlements.LightOf(first.CivilizationType), To: _settlements.LightOf(second.CivilizationType));
        frame.Add(_lane, Mesh.Quad, Instance.Strand(from + clear, to - clear, HalfWidth, colours.From, colours.To));
    }

    /// <summary>Of those that were there before, the one with the shortest way. None if they share a star.</summary>
    private (CivilizationData People, StarData Star)? FindNearest(List<CivilizationData> peoples, int newest, StarData star)
    {
        (CivilizationData People, StarData Star)? nearest = null;
        for (var i = 0; i < newest; i++)
        {
            if (StarOf(peoples[i]) is not { } home || home.ParentUID != star.ParentUID) continue;
            if (home == star) return null;
            if (nearest is null || Vector3.Distance(home.StarPosition, star.StarPosition) < Vector3.Distance(nearest.Value.Star.StarPosition, star.StarPosition))
                nearest = (peoples[i], home);
        }

        return nearest;
    }

    private StarData? StarOf(CivilizationData people) => _stars.GetDataFromSave(people.ParentUID);
}
