/*
 * Checks that the library leaves out files that the index names but the disk lacks, by playing its
 * clips through a real mixer into a recording device.
 */
namespace Corvamere.Engine.Tests;

public sealed class AudioLibraryTest
{
    private const string Index = """
        { "Click": { "Files": [ "Click-1.qoa", "Click-2.qoa" ] }, "Knock": { "Files": [ "Knock.qoa" ] } }
        """;

    [Fact]
    public void Missing_files_are_silent_and_said_once()
    {
        using var app = new TestApplication(new() { ["Audio/clips.json"] = Index, ["Audio/Click-2.qoa"] = "" });
        var library = app.Game.Get<AudioLibrary>();
        var device = new RecordingAudioDevice();
        var mixer = new AudioMixer(device);

        for (var i = 0; i < 3; i++)
        {
            // No file of this clip exists, yet it can still be played and starts no voice. Three
            // rounds show that the warning isn't repeated.
            mixer.Play(library.Get("Knock"));
            mixer.Play(library.Get("Click"));
            mixer.Run();
        }

        Assert.Equal(["Click-2.qoa"], device.Voices.Select(voice => Path.GetFileName(voice.File)).Distinct());
        Assert.Equal(["These sounds are missing and stay silent: Click-1.qoa, Knock.qoa"], app.Log.Warnings);
    }
}
