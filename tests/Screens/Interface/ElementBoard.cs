/*
 * Fill goes through the atomic numbers from 1 to 118 and adds one tile for each. The symbol comes
 * from its position in the list, the colours from the first group with that number, and the place
 * from CellOf.
 */
namespace Quenvell.Screens;

/// <summary>The periodic table, drawn as tiles.</summary>
internal static class ElementBoard
{
    private const float Step = 43;

    /// <summary>
    /// Number n is at index n - 1, so the order counts. The space at the end of a part keeps Split
    /// from joining two symbols.
    /// </summary>
    private static readonly string[] Symbols = (
        "H He Li Be B C N O F Ne Na Mg Al Si P S Cl Ar K Ca Sc Ti V Cr Mn Fe Co Ni Cu Zn Ga Ge As Se Br Kr Rb Sr Y Zr Nb Mo Tc Ru Rh Pd Ag Cd In Sn Sb Te I Xe Cs Ba "
        + "La Ce Pr Nd Pm Sm Eu Gd Tb Dy Ho Er Tm Yb Lu Hf Ta W Re Os Ir Pt Au Hg Tl Pb Bi Po At Rn Fr Ra Ac Th Pa U Np Pu Am Cm Bk Cf Es Fm Md No Lr "
        + "Rf Db Sg Bh Hs Mt Ds Rg Cn Nh Fl Mc Lv Ts Og").Split(' ');

    /// <summary>
    /// The order decides: the last group holds all numbers and catches those not listed before,
    /// such as 26.
    /// </summary>
    private static readonly (uint Top, uint Bottom, int[] Numbers)[] Groups =
    [
        (0x46C8FF, 0x1E6FE0, [1, 6, 7, 8, 15, 16, 34]),
        (0xB07BFF, 0x6A35E0, [2, 10, 18, 36, 54, 86]),
        (0xA6D95A, 0x5E9A2E, [5, 14, 32, 33, 51, 52]),
        (0x4FE0D8, 0x158FA6, [9, 17, 35, 53, 85]),
        (0xFF7A6B, 0xD9354F, [3, 11, 19, 37, 55, 87]),
        (0xFFB04D, 0xE0702A, [4, 12, 20, 38, 56, 88]),
        (0x55D6B0, 0x1C9384, [13, 31, 49, 50, 81, 82, 83, 84]),
        (0xFF86C8, 0xC43C92, [.. Enumerable.Range(57, 15)]),
        (0xE08CFF, 0x9A3CC8, [.. Enumerable.Range(89, 15)]),
        (0x9A97BC, 0x5E5A85, [.. Enumerable.Range(109, 10)]),
        (0x7D8CFF, 0x4150C8, [.. Enumerable.Range(1, 118)]),
    ];

    public static Gradient GroupOf(int number) =>
        Groups.First(group => group.Numbers.Contains(number)) is var (top, bottom, _) ? new Gradient(Colour.Rgb(top), Colour.Rgb(bottom)) : default;

    public static void Fill(SceneObject board)
    {
        for (var number = 1; number <= Symbols.Length; number++)
        {
            var (column, row) = CellOf(number);
            // The first cell is at zero, and rows 8 and 9 lie 10 lower. Number 57 in column 3, row
            // 8 gets (86, 311). Tiles of 39 leave gaps of 4.
            board.Add(new Image
            {
                Sprite = new ElementTile(Symbols[number - 1], number, GroupOf(number)),
                Offset = new Vector2(column - 1, row - 1) * Step + new Vector2(0, row > 7 ? 10 : 0),
                Size = new Vector2(Step - 4),
            });
        }
    }

    /// <summary>
    /// The cases are tried from top to bottom, so an upper limit is enough for each: 26 gives
    /// column 8, row 4. Numbers 57 to 71 and 89 to 103 move to rows of their own, so 72 goes on in
    /// column 4 of row 6.
    /// </summary>
    private static (int Column, int Row) CellOf(int z) => z switch
    {
        1 => (1, 1),
        2 => (18, 1),
        <= 4 => (z - 2, 2),
        <= 10 => (z + 8, 2),
        <= 12 => (z - 10, 3),
        <= 18 => (z, 3),
        <= 36 => (z - 18, 4),
        <= 54 => (z - 36, 5),
        <= 56 => (z - 54, 6),
        <= 71 => (z - 54, 8),
        <= 86 => (z - 68, 6),
        <= 88 => (z - 86, 7),
        <= 103 => (z - 86, 9),
        _ => (z - 100, 7),
    };
}
