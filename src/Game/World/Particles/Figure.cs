namespace Quenvell.Game;

/// <summary>Gives particles their places in a figure that turns around its middle.</summary>
/// <param name="reach">Distance from the middle to the outermost particles.</param>
/// <param name="turn">Radians per second.</param>
internal sealed class Figure(FigureEnum kind, Vector3 middle, float reach, float turn)
{
    private const float Large = 1.6f, Usual = 0.9f;

    /// <summary>Distance from the middle of a trio to its particles.</summary>
    private const float Corner = 2.1f;

    /// <summary>Number of electrons in each shell, from the inside. Small figures don't have the last shell.</summary>
    private static readonly int[] Electrons = [2, 8, 18];

    private const float LeastForLastShell = 12;

    private int _count;

    public Vector3 Middle { get; } = middle;

    public float Reach { get; } = reach;

    /// <summary>Number of electron shells, or 0 if the figure isn't an atom.</summary>
    public int Shells { get; } = kind != FigureEnum.Shells ? 0
        : reach < LeastForLastShell ? Electrons.Length - 1
        : Electrons.Length;

    public bool IsFull => _count == kind switch
    {
        FigureEnum.Trios => 9,
        FigureEnum.Galaxy => 31,
        FigureEnum.Shells => Electrons.Take(Shells).Sum(),
        _ => 11,
    };

    /// <summary>Radians per second at a distance from the middle. The inner electrons of an atom are faster, while other figures turn as a whole.</summary>
    public float TurnAt(float distance) => Shells > 0 ? turn * MathF.Sqrt(Reach / Math.Max(1, distance)) : turn;

    /// <summary>Adds a particle and returns its place.</summary>
    public FigurePlace AddParticle()
    {
        var number = _count++;
        return kind switch
        {
            FigureEnum.Comet => At(number * 0.45f, 1 - 0.035f * number, number == 0 ? 1 : 0, Math.Max(0.6f, Large - 0.14f * number)),
            FigureEnum.Trios => Trio(number),
            FigureEnum.Shells => Shell(number),
            _ when number == 0 => new FigurePlace(Middle, 1, Large),
            FigureEnum.Ring => At(number * Bearing.GoldenAngle, 1, 0, Usual),
            FigureEnum.Spiral => Arm(number - 1, arms: 2, from: 0.42f, steps: 5, bend: 2.5f),
            _ => Arm(number - 1, arms: 3, from: 0.22f, steps: 10, bend: 2),
        };
    }

    private FigurePlace At(float angle, float distance, int shade, float size) => new(Middle + Bearing.At(angle) * (distance * Reach), shade, size);

    private FigurePlace Arm(int number, int arms, float from, int steps, float bend)
    {
        var arm = number % arms;
        var way = number / arms / (steps - 1f);
        return At(arm * MathF.Tau / arms + way * bend, float.Lerp(from, 1, way), arm == 1 ? 1 : 0, 1.2f - 0.45f * way);
    }

    /// <summary>Three quarks of different colours close together, like those in a nucleon.</summary>
    private FigurePlace Trio(int number)
    {
        var trio = number / 3 * MathF.Tau / 3;
        var corner = number % 3 * MathF.Tau / 3;
        var centre = At(trio, 0.72f, number % 3, 1.1f);
        return centre with { Place = centre.Place + Bearing.At(trio + corner) * Corner };
    }

    private FigurePlace Shell(int number)
    {
        var shell = 0;
        for (; number >= Electrons[shell]; shell++) number -= Electrons[shell];
        return At((number + 0.5f * shell) * MathF.Tau / Electrons[shell], (0.3f + shell) / (Shells - 0.7f), shell % 2, Usual);
    }
}

/// <summary>The place of a particle in a figure.</summary>
/// <param name="Shade">Number of steps from the main colour at that place to the colour of the particle.</param>
/// <param name="Size">Factor on the usual size.</param>
internal readonly record struct FigurePlace(Vector3 Place, int Shade, float Size);
