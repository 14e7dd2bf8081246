using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>
/// Plays one sound several times at once. Restarting a sound that still plays would cut it off with a click, so each voice has a copy of its own. Copies that
/// have ended are used again.
/// </summary>
internal sealed class SoundVoices(Sound original) : IDisposable
{
    private readonly List<Copy> _copies = [new Copy(original)];

    public IAudioVoice Play(AudioLevels levels)
    {
        var free = _copies.Find(copy => copy.Voice is not { IsPlaying: true });
        if (free is null) _copies.Add(free = new Copy(Raylib.LoadSoundAlias(original)));
        var voice = free.Voice = new Voice(free);
        voice.Change(levels);
        Raylib.PlaySound(free.Sound);
        return voice;
    }

    public void Dispose()
    {
        foreach (var copy in _copies.Skip(1)) Raylib.UnloadSoundAlias(copy.Sound);
        Raylib.UnloadSound(original);
    }

    private sealed class Copy(Sound sound)
    {
        public Sound Sound { get; } = sound;

        public Voice? Voice { get; set; }
    }

    private sealed class Voice(Copy copy) : IAudioVoice
    {
        public bool IsPlaying => copy.Voice == this && Raylib.IsSoundPlaying(copy.Sound);

        public void Change(AudioLevels levels)
        {
            if (copy.Voice != this) return;
            Raylib.SetSoundVolume(copy.Sound, levels.Volume);
            Raylib.SetSoundPitch(copy.Sound, levels.Pitch);
            Raylib.SetSoundPan(copy.Sound, RaylibPan.Of(levels));
        }

        public void Stop()
        {
            if (IsPlaying) Raylib.StopSound(copy.Sound);
        }
    }
}
