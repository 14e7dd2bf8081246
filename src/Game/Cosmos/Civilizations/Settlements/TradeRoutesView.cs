namespace Quenvell.Game;

/// <summary>
/// Shows the lanes between stars with towns that trade, in the colours of both peoples. One more town joins with each stage of the mission for ten towns, and
/// all others when it is done. The ships there greet the pilot.
/// </summary>
public sealed class TradeRoutesView : DrawnComponent
{
    private const MissionIDTypeEnum Mission = MissionIDTypeEnum.Quest015Mission02;

    private const float HalfWidth = 60;

    /// <summary>Distance between a star and the end of a lane.</summary>
    private const float Clear = 190;

    /// <summary>How far a lane bends away from the middle of the sector, relative to its length, and the length of its straight pieces.</summary>
    private const float Bend = 0.1f, Piece = 700;

    /// <summary>Distance from the middle of a piece up to which ships greet the pilot.</summary>
    private const float Meeting = 350;

    /// <summary>Smallest distance of the bend in world units. It keeps lanes clear of the constellation between their stars.</summary>
    private const float LeastBend = 320;

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly CivilizationMediator _civilizations = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SettlementPainter _settlements = null!;
    [Service] private readonly WaysideVisits _visits = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private Material _lane = null!;

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is not { } sector) return;
        var peoples = _civilizations.GetDataFromSave();
        var trading = _quests.GetMissionByType(Mission) is { IsClaimed: false } open ? Math.Min(peoples.Count, open.LastPrize) : peoples.Count;
        for (var i = 1; i < trading; i++)
        {
            if (StarOf(peoples[i]) is not { } star || star.ParentUID != sector) continue;
            if (FindNearest(peoples, i, star) is var (other, home)) Draw(frame, i, home.StarPosition, star.StarPosition, other, peoples[i]);
        }
    }

    protected override void Created() => _lane = _assets.Material("Civilizations/Lane");

    private void Draw(Frame frame, int own, Vector3 from, Vector3 to, CivilizationData first, CivilizationData second)
    {
        var length = Vector3.Distance(from, to);
        var clear = (to - from).Direction() * Clear;
        if (!frame.View.Sees((from + to) / 2, length / 2)) return;
        var start = from + clear;
        var end = to - clear;
        var outwards = ((from + to) / 2).Direction() * Math.Max(LeastBend, Bend * length);
        var startColour = _settlements.LightOf(first.CivilizationType);
        var endColour = _settlements.LightOf(second.CivilizationType);
        var pieces = Math.Max(8, (int)(length / Piece));
        var place = start;
        var colour = Vector3.Zero;
        var before = 0f;
        var light = 1 + HomeGalaxyPainter.ShareIn(frame.View); // From far away, the lanes are thin.
        for (var piece = 1; piece <= pieces; piece++)
        {
            var part = piece / (float)pieces;
            var next = Vector3.Lerp(start, end, part) + outwards * (4 * part * (1 - part));
            var nextColour = piece == pieces ? Vector3.Zero : Vector3.Lerp(startColour, endColour, part);
            _visits.Wake(new DrawnWonder(WonderKindEnum.Lane, (place + next) / 2, Meeting, startColour, endColour, 1), own);
            frame.Add(_lane, Instance.Strand(place, next, HalfWidth, colour, nextColour, light, before));
            before += Vector3.Distance(place, next) / HalfWidth;
            (place, colour) = (next, nextColour);
        }
    }

    /// <summary>Returns the older town with the shortest way to the star. Null if there is none, or if one of them is at the same star.</summary>
    private (CivilizationData People, StarData Star)? FindNearest(List<CivilizationData> peoples, int newest, StarData star)
    {
        (CivilizationData People, StarData Star)? nearest = null;
        for (var i = 0; i < newest; i++)
        {
            if (StarOf(peoples[i]) is not { } home || home.ParentUID != star.ParentUID) continue;
            if (home == star) return null;
            if (nearest is null || DistanceTo(home) < DistanceTo(nearest.Value.Star)) nearest = (peoples[i], home);
        }

        return nearest;

        float DistanceTo(StarData other) => Vector3.Distance(other.StarPosition, star.StarPosition);
    }

    private StarData? StarOf(CivilizationData people) => _stars.GetDataFromSave(people.ParentUID);
}
