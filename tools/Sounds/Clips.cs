namespace Sounds;

/// <summary>Everything that the game may ask for.</summary>
internal static class Clips
{
    private static readonly ClipGroup
        _music = new("Music", AtOnce: 1, IsMusic: true),
        _world = new("World", AtOnce: 3),
        _voice = new("Voice", AtOnce: 1, StepBack: 4),
        _touch = new("Touch", AtOnce: 2, Gap: 0.04),
        _particle = new("Particle", AtOnce: 6, Gap: 0.08),
        _event = new("Event", AtOnce: 4, Gap: 0.12, StepBack: 2),
        _reward = new("Reward", AtOnce: 2, Gap: 0.25, StepBack: 5);

    public static IReadOnlyList<Clip> All { get; } =
    [
        new("IntroBackground", _music, -20, _ => Tracks.Title(), IsLoop: true),
        new("QGPBackground", _music, -20, _ => Tracks.Plasma(), IsLoop: true),
        new("AtomBackground", _music, -20, _ => Tracks.Atom(), IsLoop: true),
        new("SpaceBackground", _music, -20, _ => Tracks.Space(), IsLoop: true),

        new("CollectSound", _particle, -18, ParticleSounds.Collect, 8, Rest: 0.9, Tiring: 0.7),
        new("UnloadStorageSound", _event, -13, _ => ParticleSounds.Unload()),
        new("UnloadParticleSound", _event, -15, _ => ParticleSounds.UnloadField()),
        new("XpParticleStart", _particle, -21, _ => ParticleSounds.ExperienceStart(), Rest: 0.9, Tiring: 0.5),
        new("XpParticleFinish", _particle, -19, ParticleSounds.ExperienceFinish, 5, Rest: 0.9, Tiring: 0.5),
        new("StarExplosionParticleAutoCollectSound", _event, -14, _ => ParticleSounds.AutoCollect()),
        new("StarCoreCollectSound", _reward, -11, _ => ParticleSounds.StarCore()),

        new("InGameUIBottomButtonsClickSound", _touch, -20, InterfaceSounds.BigButton, 3),
        new("RemainingButtonsClickSound", _touch, -21, InterfaceSounds.Button, 3),
        new("CollectRewards", _reward, -13, _ => InterfaceSounds.Claim()),
        new("SpeedUp", _event, -14, _ => InterfaceSounds.SpeedUp()),

        new("BuildSphere", _event, -13, _ => BuildingSounds.Build()),
        new("BoosterUp", _event, -14, _ => BuildingSounds.BoosterUp()),
        new("BoosterDown", _event, -16, _ => BuildingSounds.BoosterDown()),
        new("BonusEquipmentItemPickUp", _event, -13, _ => BuildingSounds.PutOn()),
        new("BonusEquipmentItemTimedOut", _event, -16, _ => BuildingSounds.RunOut()),

        new("MissionAccomplishedSound", _reward, -11, _ => ProgressSounds.MissionAccomplished()),
        new("ReachPointSound", _event, -14, _ => ProgressSounds.ReachPoint()),

        new("MemoryGameLevelStart", _event, -14, _ => MemoryGameSounds.Start()),
        new("MemoryGameCellReveal", _particle, -16, MemoryGameSounds.Reveal, 12, Rest: 0.6),
        new("MemoryGameCorrectCellClick", _particle, -16, MemoryGameSounds.Right, 12, Rest: 3),
        new("MemoryGameWrongCellClick", _event, -15, _ => MemoryGameSounds.Wrong()),
        new("MemoryGameCharacterJump", _particle, -19, _ => MemoryGameSounds.Jump(), Sway: 0.03),
        new("MemoryGameCharacterLandCorrectCell", _particle, -18, MemoryGameSounds.Land, 12, Rest: 1.5),
        new("MemoryGameCharacterLandWrongCell", _event, -13, _ => MemoryGameSounds.Shatter(), Sway: 0.03),
        new("MemoryGameLevelPassed", _event, -13, _ => MemoryGameSounds.Passed()),
        new("MemoryGameLevelFailed", _event, -14, _ => MemoryGameSounds.Failed()),
        new("MemoryGameWinStreak", _reward, -11, _ => MemoryGameSounds.WinStreak()),
        new("MemoryGameTicking", _touch, -22, _ => MemoryGameSounds.Ticking(), IsLoop: true),

        new("SchrodingerCapsuleTap", _event, -17, CapsuleSounds.Tap, 3, Rest: 4),
        new("SchrodingerCapsuleOpen", _reward, -11, _ => CapsuleSounds.Open()),
        new("SchrodingerCapsuleDropReveal", _event, -14, _ => CapsuleSounds.NextDrop()),
        new("DiceHitSound", _event, -16, _ => ImpactSounds.Dice(), Sway: 0.04),
        new("ExplosionSound", _reward, -10, _ => ImpactSounds.Explosion(), Sway: 0.05),

        new("HadronColliderAmbient", _world, -26, _ => WorldSounds.Collider(), IsLoop: true),
        new("HadronColliderFire", _event, -18, _ => ImpactSounds.Shot(), Sway: 0.03),
        new("HadronColliderCollision", _event, -17, _ => ImpactSounds.Collision()),
        new("InitialSingularityAmbientSound", _world, -24, _ => WorldSounds.Singularity(), IsLoop: true),
        new("BlackHoleAmbientSound", _world, -22, _ => WorldSounds.BlackHole(), IsLoop: true),
        new("GuideVoice", _voice, -15, GuideVoice.Line, 10),
    ];
}
