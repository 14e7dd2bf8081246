/*
 * Shows the dye of a Fluid as glowing sprites seen from almost straight above. Updated moves an
 * unseen spoon along a closed-in path and passes its position, movement and colour to the fluid,
 * and Draw only reads the result.
 */
namespace Quenvell.UI;

/// <summary>A fluid that is stirred without end and changes its colours.</summary>
public sealed class FluidPortrait : Portrait
{
    private const float TimeSpeed = 0.6f;

    [Service] private readonly GameTime _time = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private readonly Fluid _fluid = new();
    private Material _drop = null!;
    private Vector2 _spoon;

    public FluidPortrait()
    {
        Distance = 80;
        Pitch = 89;
        Yaw = 0;
    }

    public override void Draw(Frame frame)
    {
        for (var y = 0; y < Fluid.Size; y++)
        {
            for (var x = 0; x < Fluid.Size; x++)
            {
                // Skips cells whose dye is almost black. Subtracting half the size puts cell 14 at
                // the origin.
                if (_fluid.DyeAt(x, y) is { } dye && dye.LengthSquared() > 1e-4f)
                    frame.Add(_drop, Instance.Sprite(new Vector3(x - Fluid.Size / 2, 0, y - Fluid.Size / 2), 0.55f, dye));
            }
        }
    }

    protected override void Created()
    {
        base.Created();
        _drop = _assets.Material("Particles/Glow");
    }

    protected override void Updated()
    {
        var time = (float)_time.Elapsed;
        // The spoon swings 8.4 cells around cell 14, so it stays between 5.6 and 22.4 and clear of
        // the border.
        var spoon = new Vector2(Fluid.Size / 2) + new Vector2(MathF.Cos(time * 1.7f), MathF.Sin(time * 2.3f)) * (Fluid.Size * 0.3f);
        var hue = (MathF.Sin(time * TimeSpeed) + 1) * MathF.PI;
        // Three cosines a third of a turn apart give the colour. A hue of 0 gives 1, 0.25 and
        // 0.25, which is a light red.
        var colour = new Vector3(1 + MathF.Cos(hue), 1 + MathF.Cos(hue - MathF.Tau / 3), 1 + MathF.Cos(hue + MathF.Tau / 3)) / 2;
        // The first update has no earlier position, and a push measured from zero would be a
        // violent jolt.
        if (_spoon != default) _fluid.Step(spoon, spoon - _spoon, colour);
        _spoon = spoon;
    }
}
