namespace Corvamere.Sounds;

/// <summary>One kind of sound: how it is made, how loud it is, and what the game must know to mix it.</summary>
/// <param name="Loudness">Of the file, in LUFS. The balance of the game lies here, not in volumes.</param>
/// <param name="Make">Renders a take; a ring for a loop.</param>
/// <param name="Rest">For this and the following see <see cref="Corvamere.Engine.AudioClip"/>.</param>
internal sealed record Clip(string Name, ClipGroup Group, double Loudness, Func<int, Sound> Make, int Takes = 1,
    double Rest = 0, double Tiring = 0, double Sway = 0, bool IsLoop = false)
{
    public string File(int take) => Takes == 1 ? $"{Name}.qoa" : $"{Name}-{take + 1:00}.qoa";
}

/// <summary>See <see cref="Corvamere.Engine.AudioClipGroup"/>.</summary>
internal sealed record ClipGroup(string Name, int AtOnce, double Gap = 0, double StepBack = 0, bool IsMusic = false);

/// <summary>A clip's file and what one hears in it.</summary>
internal sealed record Take(Clip Clip, string File, Sound Sound);
