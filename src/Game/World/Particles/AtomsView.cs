using System.Runtime.InteropServices;

namespace Quenvell.Game;

/// <summary>Draws nuclei and the orbits of their electrons. Both fade as the player collects the electrons.</summary>
public sealed class AtomsView : DrawnComponent
{
    /// <summary>The average height of the electrons.</summary>
    private const float Height = 3.1f;

    private const float Nucleus = 2.6f;

    /// <summary>Factor on the radius, since the light of the outermost orbit is wider than the orbit.</summary>
    private const float Rim = 1.08f;

    /// <summary>The values are low, so that players don't try to collect the nuclei.</summary>
    private const float Strength = 0.26f, LeastLight = 0.15f, MostLight = 0.6f;

    private static readonly Vector3 Way = Light.FromColour(Palette.Violet), Warmth = new(1.0f, 0.42f, 0.16f);

    [Service] private readonly RecordsComponentData _records = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private readonly Dictionary<Vector3, Atom> _atoms = [];
    private Query _electrons = null!;
    private Material _ways = null!;
    private Material _glow = null!;

    public override void Draw(Frame frame)
    {
        if (_records.CurrentLayerType != LayerTypeEnum.Atom) return;
        Count();
        foreach (var (middle, atom) in _atoms)
        {
            var place = middle with { Y = Height };
            var radius = atom.Reach * Rim;
            if (!frame.View.Sees(place, radius)) continue;
            frame.Add(_ways, Instance.Mark(place, radius, Way, Strength, 0, new Vector4(atom.Shells, atom.Left, atom.Reach, 0)));
            frame.Add(_glow, Instance.Sprite(place, Nucleus, Warmth, Math.Min(MostLight, LeastLight + atom.Left / 16f)));
        }
    }

    protected override void Created()
    {
        _electrons = _world.Query<FigureComponentData, ParticleComponentData>();
        _ways = _assets.Material("Particles/Atom");
        _glow = _assets.Material("Particles/Glow");
    }

    private void Count()
    {
        _atoms.Clear();
        foreach (var archetype in _electrons)
        {
            foreach (ref readonly var electron in archetype.Span<FigureComponentData>())
            {
                if (electron.Shells == 0) continue;
                ref var atom = ref CollectionsMarshal.GetValueRefOrAddDefault(_atoms, electron.Middle, out _);
                atom = new Atom(electron.Reach, electron.Shells, atom.Left + 1);
            }
        }
    }

    private readonly record struct Atom(float Reach, int Shells, int Left);
}
