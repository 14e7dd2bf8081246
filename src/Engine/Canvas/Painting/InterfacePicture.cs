using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// The whole interface of one frame: a list of quads, drawn in order on top of the world, with premultiplied alpha and without the camera's lens effects. The
/// shader is <c>Interface/Quad.vert</c> and <c>Interface/Quad.frag</c>; the quads are its instances.
/// </summary>
public sealed class InterfacePicture
{
    /// <summary>Length of the array <c>spaces</c> in the shader.</summary>
    public const int MostSpaces = 32;

    private readonly List<Quad> _quads = [];
    private readonly List<Matrix4x4> _spaces = [];
    private readonly List<QuadRun> _runs = [];

    public ReadOnlySpan<Quad> Quads => CollectionsMarshal.AsSpan(_quads);

    /// <summary>Matrices from the units of a quad to clip space, for row vectors. Each run uses a part of them.</summary>
    public ReadOnlySpan<Matrix4x4> Spaces => CollectionsMarshal.AsSpan(_spaces);

    /// <summary>Usually there is one run. More are needed when widgets show textures of their own, or when many labels lie in the world.</summary>
    public ReadOnlySpan<QuadRun> Runs => CollectionsMarshal.AsSpan(_runs);

    /// <summary>The distance fields of letters and signs, <c>signs</c> in the shader.</summary>
    public Texture? Signs { get; internal set; }

    private ref QuadRun Last => ref CollectionsMarshal.AsSpan(_runs)[^1];

    internal void Begin(Vector2 screen)
    {
        _quads.Clear();
        _spaces.Clear();
        _runs.Clear();
        _spaces.Add(Matrix4x4.CreateOrthographicOffCenter(0, screen.X, screen.Y, 0, -1, 1));
        _runs.Add(new QuadRun(null, 0, 0, 0, 1));
    }

    /// <summary>
    /// Adds a space for the next quads and returns its number, or <paramref name="from"/> if there is no room. A new run can only begin from the space of the
    /// screen.
    /// </summary>
    internal int AddSpace(in Matrix4x4 space, int from)
    {
        if (from == 0 && Last.Spaces > MostSpaces / 2)
        {
            _runs.Add(new QuadRun(null, _quads.Count, 0, _spaces.Count, 1));
            _spaces.Add(_spaces[0]);
        }

        if (Last.Spaces == MostSpaces) return from;
        _spaces.Add(space);
        return Last.Spaces++;
    }

    /// <summary>Returns the texture of the run that contains this quad, or null.</summary>
    internal Texture? PictureAt(int quad)
    {
        foreach (var run in _runs) if (run.First + run.Count > quad) return run.Picture;
        return null;
    }

    internal Matrix4x4 SpaceOf(int number) => _spaces[Last.FirstSpace + number];

    /// <summary>Adds a quad. A new run begins if the quad needs another texture than the current run has.</summary>
    internal void Add(in Quad quad, Texture? picture)
    {
        if (picture is not null && Last.Picture != picture)
        {
            if (Last.Picture is null) Last.Picture = picture;
            else _runs.Add(Last with { Picture = picture, First = _quads.Count, Count = 0 });
        }

        Last.Count++;
        _quads.Add(quad);
    }
}
