/*
 * Created loads the materials and the mesh once, and Draw uses them in each frame while
 * StructurePlacement.IsRunning is set. The place and its state are asked for anew each time, so
 * the graviton follows the camera without any signal.
 */
namespace Quenvell.Game;

/// <summary>Shows the future graviton in the middle of the picture, in green over a free field and otherwise in red.</summary>
public sealed class StructurePlacementView : DrawnComponent
{
    private const float Radius = 11;

    private static readonly Vector3 Free = Light.FromColour(Palette.Green);
    private static readonly Vector3 Taken = Light.FromColour(Palette.Red);

    [Service] private readonly StructurePlacement _placement = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private Material _ring = null!;
    private Material _free = null!;
    private Material _taken = null!;
    private Mesh _graviton = null!;

    public override void Draw(Frame frame)
    {
        if (!_placement.IsRunning) return;
        // False both without a field and over an occupied one, so the two cases look the same
        // here; only the window's message tells them apart.
        var isFree = _placement.Find() is { IsFree: true };
        var place = _placement.Place;
        frame.Lay(_ring, Instance.Mark(place with { Y = 0.4f }, Radius, isFree ? Free : Taken, 1));
        frame.Add(isFree ? _free : _taken, _graviton, Instance.Model(StructurePlace.At(place), new Vector4(float.MinValue)));
    }

    protected override void Created()
    {
        _ring = _assets.Material("Structures/Site");
        _free = _assets.Material("Structures/Blueprint");
        _taken = _assets.Material("Placement/Taken");
        _graviton = _assets.Mesh("Gravitons/Graviton");
    }
}
