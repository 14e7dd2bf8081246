using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Translates the window library's names of keys to <see cref="Key"/>.</summary>
internal static class WindowKeys
{
    public static readonly (KeyboardKey Code, Key Key)[] Keys =
    [
        .. Row(KeyboardKey.A, Key.A, 26), .. Row(KeyboardKey.Zero, Key.D0, 10), .. Row(KeyboardKey.F1, Key.F1, 12),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End), (KeyboardKey.PageUp, Key.PageUp), (KeyboardKey.PageDown, Key.PageDown),
        (KeyboardKey.Space, Key.Space), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Tab, Key.Tab), (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Insert, Key.Insert),
        (KeyboardKey.LeftShift, Key.Shift), (KeyboardKey.RightShift, Key.Shift), (KeyboardKey.LeftControl, Key.Control),
        (KeyboardKey.RightControl, Key.Control),
        (KeyboardKey.LeftAlt, Key.Alt), (KeyboardKey.RightAlt, Key.Alt), (KeyboardKey.LeftSuper, Key.Command), (KeyboardKey.RightSuper, Key.Command),
        (KeyboardKey.Minus, Key.Minus), (KeyboardKey.Equal, Key.Equals), (KeyboardKey.Comma, Key.Comma), (KeyboardKey.Period, Key.Period),
        (KeyboardKey.Slash, Key.Slash), (KeyboardKey.Semicolon, Key.Semicolon), (KeyboardKey.Apostrophe, Key.Apostrophe), (KeyboardKey.Grave, Key.Backquote),
        (KeyboardKey.LeftBracket, Key.BracketLeft), (KeyboardKey.RightBracket, Key.BracketRight), (KeyboardKey.Backslash, Key.Backslash),
    ];

    private static readonly Key[] ByCode = MakeCodes();

    public static Key KeyOf(int code) => code < ByCode.Length ? ByCode[code] : Key.None;

    private static Key[] MakeCodes()
    {
        var codes = new Key[Keys.Max(pair => (int)pair.Code) + 1];
        foreach (var (code, key) in Keys) codes[(int)code] = key;
        return codes;
    }

    private static IEnumerable<(KeyboardKey Code, Key Key)> Row(KeyboardKey first, Key firstKey, int count) =>
        Enumerable.Range(0, count).Select(i => (first + i, firstKey + i));
}
