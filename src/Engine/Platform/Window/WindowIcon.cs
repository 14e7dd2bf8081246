using Raylib_cs;

namespace Corvamere.Engine;

internal static class WindowIcon
{
    // In an icon file with one picture, the headers take this many bytes.
    private const int HeadSize = 22;

    public static void Set(Stream file)
    {
        using var content = new MemoryStream();
        file.CopyTo(content);
        var picture = Raylib.LoadImageFromMemory(".png", content.ToArray()[HeadSize..]);
        if (Raylib.IsImageValid(picture)) Raylib.SetWindowIcon(picture);
        Raylib.UnloadImage(picture);
    }
}
