/*
 * Writes a sound as a WAV file with 16-bit samples, the header first and then the channels
 * interleaved.
 */
namespace Corvamere.Sounds;

/// <summary>Writes uncompressed files for any player and editor.</summary>
internal static class Wav
{
    public static void Write(string path, Sound sound)
    {
        using var file = new BinaryWriter(File.Create(path));
        var frame = sound.Channels.Length * sizeof(short);
        file.Write("RIFF"u8);
        // Counts the bytes after this field: 36 for the rest of the header, and then the samples.
        file.Write(36 + sound.Length * frame);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)sound.Channels.Length);
        file.Write(Sound.Rate);
        file.Write(Sound.Rate * frame);
        file.Write((short)frame);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(sound.Length * frame);
        for (var i = 0; i < sound.Length; i++)
        {
            // One sample of each channel in turn, clamped so that loud peaks don't wrap round.
            foreach (var channel in sound.Channels) file.Write((short)Math.Clamp(channel[i] * 32767, short.MinValue, short.MaxValue));
        }
    }
}
