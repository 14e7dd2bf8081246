namespace Quenvell.Game;

/// <summary>Draws the gas that a white dwarf has shed.</summary>
public sealed class DwarfNebulaPainter(RenderAssets assets, StarPainter stars)
{
    private const float Glow = 0.6f;

    private static readonly Vector3 Hydrogen = new(1, 0.12f, 0.2f);

    private readonly Material _nebula = assets.Material("Stars/DwarfNebula");

    /// <param name="flare">Additional brightness, as a share of the usual one.</param>
    public void Draw(Frame frame, Vector3 place, float radius, float flare = 0)
    {
        var look = new Vector4(stars.CoronaOf(StructureTypeEnum.WhiteDwarf, place), StarTraits.Find(place, StarTrait.Lean));
        frame.Add(_nebula, Instance.Sprite(place, radius, Hydrogen, Glow * (1 + flare), 0, look));
    }
}
