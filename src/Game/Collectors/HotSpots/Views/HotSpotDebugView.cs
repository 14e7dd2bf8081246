using System.Globalization;

namespace Quenvell.UI;

/// <summary>Shows developers the size and the data of nearby hot spots, to judge a map.</summary>
public sealed class HotSpotDebugView : DrawnComponent
{
    /// <summary>Distance from the middle of the picture within which hot spots are shown.</summary>
    private const float FullDrawDistance = 200;

    private static readonly Vector3 LabelHeight = new(0, 5, 0);
    private static readonly Vector3 Gravity = Light.FromColour(Palette.Cyan);
    private static readonly Vector3 Magnetic = Light.FromColour(Palette.Pink);

    [Service] private readonly HotSpotDebugModel _model = null!;
    [Service] private readonly HotSpotGetterManager _fields = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private Material _rings = null!;
    private List<HotSpotData> _near = [];

    public override void Draw(Frame frame)
    {
        foreach (var field in _near)
            frame.Lay(_rings, Instance.Mark(field.Place with { Y = 0.4f }, field.Radius, field.FieldType == HotSpotFieldTypeEnum.Gravity ? Gravity : Magnetic));
    }

    protected override void Created() => _rings = _assets.Material("HotSpots/HotSpotDebug");

    protected override void Updated()
    {
        if (_model.IsDrawDebug || _near.Count > 0) Look();
    }

    /// <summary>Separate from <see cref="Updated"/>, so that a normal tick allocates nothing for the lambdas.</summary>
    private void Look()
    {
        var all = _model.IsDrawDebug ? _fields.GetAllHotSpotsOnLayer(_views.CurrentLayerType) : [];
        var middle = _camera.InvokeCameraFollowPositionRequested() ?? default;
        _near = all.FindAll(field => Vector3.Distance(field.Place, middle) < FullDrawDistance);
        var labels = _near.ConvertAll(static field => (Text: Describe(field), Place: field.Place + LabelHeight));
        if (all.Count > 0) labels.Add((Count(all), default));
        Object.Get<ItemList>()!.Show<Canvas, (string Text, Vector3 Place)>(labels, static (label, shown) =>
        {
            ((Label)label.Children[0]).Text = shown.Text;
            label.Jump(shown.Place);
        });
    }

    private static string Count(List<HotSpotData> all)
    {
        var magnetic = 100.0 * all.Count(static field => field.FieldType == HotSpotFieldTypeEnum.Magnetic) / all.Count;
        return string.Create(CultureInfo.InvariantCulture, $"There are ({all.Count}) hotspots of which ({magnetic:F1}%) are Magnetic");
    }

    private static string Describe(HotSpotData field)
    {
        var (tile, world) = (field.TilePosition, field.WorldPosition);
        return string.Create(
            CultureInfo.InvariantCulture,
            $"({field.FieldType})<br>{field.Radius:F1}<br>Tile({tile.X},{tile.Y})<br>World ({world.X:F},{world.Y:F})");
    }
}
