using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Saves the current picture of the window.</summary>
internal static class Screenshots
{
    /// <summary>A picture whose brightness varies by no more than this counts as blank, since the film grain varies it too.</summary>
    private const int Grain = 10;

    public static void Save(string file, ILogger logger)
    {
        Rlgl.DrawRenderBatchActive();
        var image = Raylib.LoadImageFromScreen();
        Write(file, image, logger);
        if (IsBlank(image)) logger.LogError("There is nothing to see in {File}.", file);
        Raylib.UnloadImage(image);
    }

    private static unsafe void Write(string file, in Raylib_cs.Image image, ILogger logger)
    {
        var length = 0;
        sbyte* content;
        fixed (byte* type = ".png"u8) content = (sbyte*)Raylib.ExportImageToMemory(image, (sbyte*)type, &length);
        try
        {
            // The library would report success even if the disk is full.
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            File.WriteAllBytes(file, new ReadOnlySpan<byte>(content, length));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogError("{File} can't be written: {Reason}", file, exception.Message);
        }
        finally
        {
            Raylib.MemFree(content);
        }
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
