using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Saves what the window shows.</summary>
internal static class Screenshots
{
    /// <summary>Brighter and darker by so much, the same surface still makes no picture: film has a grain.</summary>
    private const int Grain = 10;

    public static void Save(string file, ILogger logger)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        Rlgl.DrawRenderBatchActive();
        var image = Raylib.LoadImageFromScreen();
        if (!Raylib.ExportImage(image, file)) logger.LogWarning("{File} can't be written.", file);
        if (IsBlank(image)) logger.LogError("There is nothing to see in {File}.", file);
        Raylib.UnloadImage(image);
    }

    private static unsafe bool IsBlank(in Raylib_cs.Image image)
    {
        var (darkest, brightest) = (255u, 0u);
        foreach (var pixel in new ReadOnlySpan<uint>(image.Data, image.Width * image.Height))
        {
            var green = pixel >> 8 & 255;
            (darkest, brightest) = (Math.Min(darkest, green), Math.Max(brightest, green));
        }

        return brightest - darkest <= Grain;
    }
}
