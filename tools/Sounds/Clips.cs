/*
 * Lists each clip with its mixing group, its loudness and the function that renders it. The list
 * only holds these functions, so reading it renders no sound; that happens when someone calls a
 * clip's Make. The names go further than this list: Clip.File builds the file names from them, and
 * ClipFolder uses the names of groups and clips as keys of the index, so renaming an entry changes
 * what is written to disk.
 */
namespace Corvamere.Sounds;

/// <summary>Everything that the game may ask for.</summary>
internal static class Clips
{
    /// <summary>
    /// These fields must stay above All. Static initializers run from top to bottom, so a group
    /// declared below the list would still be null when the clips take it. Clips share a group by
    /// holding the same object, and its limits then apply to the group as a whole. Values left out
    /// are 0 or false, as with Gap for World.
    /// </summary>
    private static readonly ClipGroup
        Music = new("Music", AtOnce: 1, IsMusic: true),
        World = new("World", AtOnce: 3),
        Voice = new("Voice", AtOnce: 1, StepBack: 4),
        Touch = new("Touch", AtOnce: 2, Gap: 0.04),
        Particle = new("Particle", AtOnce: 6, Gap: 0.08),
        Event = new("Event", AtOnce: 4, Gap: 0.12, StepBack: 2),
        Reward = new("Reward", AtOnce: 2, Gap: 0.25, StepBack: 5);

    /// <summary>
    /// Entries with more than one take pass a method that receives the number of the take, while
    /// those with a single take ignore it through a lambda. The count also shapes the file names:
    /// CollectSound with 8 takes gives CollectSound-01.qoa to CollectSound-08.qoa, but SpeedUp
    /// gives plain SpeedUp.qoa. A name must be unique across the groups, since the files don't
    /// carry the group's name. Loudness is in LUFS, so nearer to 0 is louder: the list runs from
    /// -26 for HadronColliderAmbient to -10 for ExplosionSound.
    /// </summary>
    public static IReadOnlyList<Clip> All { get; } =
    [
        new("IntroBackground", Music, -20, _ => Tracks.Title(), IsLoop: true),
        new("QGPBackground", Music, -20, _ => Tracks.Plasma(), IsLoop: true),
        new("AtomBackground", Music, -20, _ => Tracks.Atom(), IsLoop: true),
        new("SpaceBackground", Music, -20, _ => Tracks.Space(), IsLoop: true),

        new("CollectSound", Particle, -18, ParticleSounds.Collect, 8, Rest: 0.9, Tiring: 0.7),
        new("UnloadStorageSound", Event, -13, _ => ParticleSounds.Unload()),
        new("UnloadParticleSound", Event, -15, _ => ParticleSounds.UnloadField()),
        new("XpParticleStart", Particle, -21, _ => ParticleSounds.ExperienceStart(), Rest: 0.9, Tiring: 0.5),
        new("XpParticleFinish", Particle, -19, ParticleSounds.ExperienceFinish, 5, Rest: 0.9, Tiring: 0.5),
        new("StarExplosionParticleAutoCollectSound", Event, -14, _ => ParticleSounds.AutoCollect()),
        new("StarCoreCollectSound", Reward, -11, _ => ParticleSounds.StarCore()),

        new("InGameUIBottomButtonsClickSound", Touch, -20, InterfaceSounds.BigButton, 3),
        new("RemainingButtonsClickSound", Touch, -21, InterfaceSounds.Button, 3),
        new("CollectRewards", Reward, -13, _ => InterfaceSounds.Claim()),
        new("SpeedUp", Event, -14, _ => InterfaceSounds.SpeedUp()),

        new("BuildSphere", Event, -13, _ => BuildingSounds.Build()),
        new("BoosterUp", Event, -14, _ => BuildingSounds.BoosterUp()),
        new("BoosterDown", Event, -16, _ => BuildingSounds.BoosterDown()),
        new("BonusEquipmentItemPickUp", Event, -13, _ => BuildingSounds.PutOn()),
        new("BonusEquipmentItemTimedOut", Event, -16, _ => BuildingSounds.RunOut()),

        new("MissionAccomplishedSound", Reward, -11, _ => ProgressSounds.MissionAccomplished()),
        new("ReachPointSound", Event, -14, _ => ProgressSounds.ReachPoint()),

        new("MemoryGameLevelStart", Event, -14, _ => MemoryGameSounds.Start()),
        new("MemoryGameCellReveal", Particle, -16, MemoryGameSounds.Reveal, 12, Rest: 0.6),
        new("MemoryGameCorrectCellClick", Particle, -16, MemoryGameSounds.Right, 12, Rest: 3),
        new("MemoryGameWrongCellClick", Event, -15, _ => MemoryGameSounds.Wrong()),
        new("MemoryGameCharacterJump", Particle, -19, _ => MemoryGameSounds.Jump(), Sway: 0.03),
        new("MemoryGameCharacterLandCorrectCell", Particle, -18, MemoryGameSounds.Land, 12, Rest: 1.5),
        new("MemoryGameCharacterLandWrongCell", Event, -13, _ => MemoryGameSounds.Shatter(), Sway: 0.03),
        new("MemoryGameLevelPassed", Event, -13, _ => MemoryGameSounds.Passed()),
        new("MemoryGameLevelFailed", Event, -14, _ => MemoryGameSounds.Failed()),
        new("MemoryGameWinStreak", Reward, -11, _ => MemoryGameSounds.WinStreak()),
        new("MemoryGameTicking", Touch, -22, _ => MemoryGameSounds.Ticking(), IsLoop: true),

        new("SchrodingerCapsuleTap", Event, -17, CapsuleSounds.Tap, 3, Rest: 4),
        new("SchrodingerCapsuleOpen", Reward, -11, _ => CapsuleSounds.Open()),
        new("SchrodingerCapsuleDropReveal", Event, -14, _ => CapsuleSounds.NextDrop()),
        new("DiceHitSound", Event, -16, _ => ImpactSounds.Dice(), Sway: 0.04),
        new("ExplosionSound", Reward, -10, _ => ImpactSounds.Explosion(), Sway: 0.05),

        new("HadronColliderAmbient", World, -26, _ => WorldSounds.Collider(), IsLoop: true),
        new("HadronColliderFire", Event, -18, _ => ImpactSounds.Shot(), Sway: 0.03),
        new("HadronColliderCollision", Event, -17, _ => ImpactSounds.Collision()),
        new("InitialSingularityAmbientSound", World, -24, _ => WorldSounds.Singularity(), IsLoop: true),
        new("BlackHoleAmbientSound", World, -22, _ => WorldSounds.BlackHole(), IsLoop: true),
        new("GuideVoice", Voice, -15, GuideVoice.Line, 10),
    ];
}
