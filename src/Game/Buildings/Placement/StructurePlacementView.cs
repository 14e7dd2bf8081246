namespace Quenvell.Game;

/// <summary>Marks the free fields and shows the future graviton, in green over a free field and otherwise in red.</summary>
public sealed class StructurePlacementView : DrawnComponent
{
    private const float Radius = 11;

    private static readonly Vector3 Free = Light.FromColour(Palette.Green);
    private static readonly Vector3 Taken = Light.FromColour(Palette.Red);

    private StructurePlacement _placement = null!;
    private Material _ring = null!;
    private Material _free = null!;
    private Material _taken = null!;
    private Mesh _graviton = null!;

    public void Init(StructurePlacement placement, RenderAssets assets)
    {
        _placement = placement;
        _ring = assets.Material("Structures/Site");
        _free = assets.Material("Structures/Blueprint");
        _taken = assets.Material("Placement/Taken");
        _graviton = assets.Mesh("Gravitons/Graviton");
    }

    public override void Draw(Frame frame)
    {
        if (!_placement.IsRunning) return;
        var isFree = _placement.FindField() is not null;
        var place = _placement.Place;
        foreach (var free in _placement.FreeFields) Mark(free.Place, free.Radius, Free);
        if (!isFree) Mark(place, Radius, Taken);
        frame.Add(isFree ? _free : _taken, _graviton, Instance.Model(StructurePlace.At(place), new Vector4(float.MinValue)));

        void Mark(Vector3 middle, float radius, Vector3 colour)
        {
            if (frame.View.Sees(middle, radius)) frame.Lay(_ring, Instance.Mark(middle with { Y = 0.4f }, radius, colour, 1));
        }
    }
}
