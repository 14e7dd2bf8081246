/*
 * Draws how the playable area grows into a chosen level. Show stores level and start time, and
 * Draw hands the painter the radii before and after with the seconds since then.
 */
using System.Globalization;

namespace Quenvell.Screens;

/// <summary>The names are levels of the playable area.</summary>
internal sealed class UniverseShowcase(UniversePainter painter, PlayableAreaConfigurationSO area, Stage stage) : IInitializable, IDrawSource, IScreenSeries
{
    private readonly Camera _camera = new() { IsAlone = true };
    private double _start;
    private int _level = 1;

    public IReadOnlyList<string> Names { get; private set; } = [];

    public void Initialize()
    {
        new CameraRig(_camera) { Pitch = 37, Distance = 4050 }.Jump();
        stage.Add(_camera);
        stage.Add(this);
        // Level 0 has nothing to grow from, so five levels give the names 1 to 4.
        Names = [.. Enumerable.Range(1, area.PlayableAreaLevels.Count - 1).Select(static level => level.ToString(CultureInfo.InvariantCulture))];
    }

    /// <summary>
    /// Showing the same level again restarts its growth.
    /// </summary>
    public void Show(string name) => (_level, _start) = (int.Parse(name, CultureInfo.InvariantCulture), stage.Time);

    public void Draw(Frame frame) => painter.Draw(frame, RadiusAt(_level - 1), RadiusAt(_level), (float)(frame.Time - _start), []);

    private float RadiusAt(int level) => area.PlayableAreaLevels[level].TileArea * 70;
}
