namespace Quenvell.Game;

/// <summary>The light of the regions in a sector. It falls on everything around and shows from afar where the regions are.</summary>
public sealed class RegionLights(StarburstRegionMediator regions, Stage stage)
{
    /// <summary>Greatest number of lights that the sky can show.</summary>
    private const int Most = 8;

    private const float Reach = 2500;
    private const float Strength = 0.20f;

    /// <summary>The black hole of a finished region throws rays far across the sky.</summary>
    private const float FinishedReach = 3300;

    /// <summary>Brightness of a region that waits for the player's choice, relative to others.</summary>
    private const float Weak = 0.5f;

    private static readonly Vector3 Waiting = Light.FromColour(0x5A6CFF);

    private readonly Vector4[] _shown = new Vector4[2 * Most];

    public void Update()
    {
        Array.Clear(_shown);
        var all = regions.GetDataFromSave();
        for (var i = 0; i < Math.Min(Most, all.Count); i++)
        {
            var isWaiting = all[i].StarburstRegionState == StarburstRegionStateEnum.Center;
            var (place, isFinished) = (all[i].WorldPosition, all[i].IsFinished);
            var colour = isWaiting ? Waiting * Weak : StarburstClusterPainter.ColoursOf(all[i].StructureType, place).Inner;
            _shown[2 * i] = new Vector4(place.X, place.Z, isFinished ? FinishedReach : Reach, 0);
            _shown[2 * i + 1] = new Vector4(colour * Strength, isFinished ? 1 : 0);
        }

        stage.Values.Set("_RegionLights", _shown);
    }

    /// <summary>Returns the distance and the colour of the nearest region.</summary>
    public (float Way, Vector3 Colour) FindNearest(Vector3 place)
    {
        var found = (Way: float.PositiveInfinity, Colour: Waiting);
        for (var i = 0; i < _shown.Length; i += 2)
        {
            var there = new Vector3(_shown[i].X, 0, _shown[i].Y);
            if (_shown[i].Z > 0 && Vector3.Distance(there, place) is var way && way < found.Way) found = (way, _shown[i + 1].AsVector3() / Strength);
        }

        return found;
    }
}
