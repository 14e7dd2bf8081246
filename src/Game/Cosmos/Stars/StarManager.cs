namespace Quenvell.Game;

/// <summary>
/// Keeps the stars and leads each through its states. Timers end these, even while the game is closed or the player is elsewhere. After the explosion, the
/// player decides.
/// </summary>
public sealed class StarManager(
    SaveManager saveManager, StarConfigurationsSO kinds, StarNamesSO names, BlackHoleMediator blackHoles, DustCloudDebris debris, SpaceMediator space,
    StarTimers timers, TimeProvider clock, SignalBus signalBus, Lifetime lifetime)
    : StarSavableObject(saveManager), IInitializable
{
    private const int ExperienceForStar = 500;
    private const int StarsAroundFirst = 5;

    public void Initialize()
    {
        InitializeSave();
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        signalBus.Subscribe<StarCollectParticleSignal>(OnParticles, lifetime);
        signalBus.Subscribe<StructureBuildSignal>(OnBuilt, lifetime);
        signalBus.Subscribe<StarStateChangeSignal>(OnDecided, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(OnLearned, lifetime);
        foreach (var star in Elements) timers.Continue(star);
        if (timers.MayStarsEnd) LetHeldStarsLive();
    }

    /// <summary>
    /// Counts stars for missions about the stars around the first black hole. The black hole was a star itself and doesn't count. When it is fully grown, the
    /// stars that it has swallowed count too.
    /// </summary>
    public int CountFor(Func<StarData, bool> isMeant) =>
        blackHoles.GetDataFromSave() is [{ BlackHoleState: BlackHoleStateEnum.CentralBlackHole }, ..]
            ? StarsAroundFirst
            : Math.Max(0, Elements.Count(isMeant) - 1);

    /// <summary>Removes the particles that still lie around the star and returns them.</summary>
    public Dictionary<ParticleTypeEnum, int> TakePersistentParticles(StarData star)
    {
        var particles = star.PersistentParticlesToCollect;
        star.PersistentParticlesToCollect = [];
        SaveFields(forceImmediateWrite: true);
        return particles;
    }

    /// <summary>The name with this index. Names repeat once all are used.</summary>
    public string GetStarName(int index) => names.StarNames[(int)((uint)index % names.StarNames.Count)];

    /// <summary>After growth in two steps, the black hole swallows the stars around it. Otherwise, the remnants of these stars stay.</summary>
    public void HandleStarsStatesAroundBlackHoleAfterUpgrade(string blackHole, bool isTwoStepUpgrade)
    {
        var stars = Elements.FindAll(star => star.BlackHoleUID == blackHole);
        foreach (var star in stars)
        {
            timers.Remove(star);
            if (isTwoStepUpgrade) Elements.Remove(star);
            else Enter(star, StarStateEnum.SupernovaRemnantComplete);
        }

        SaveFields(forceImmediateWrite: true);
        if (blackHoles.GetDataFromSave(blackHole) is { } hole) debris.Throw(hole.WorldPosition, stars.Select(static star => star.StarPosition));
        var sector = space.GetCurrentGalaxySector() ?? blackHoles.GetDataFromSave(blackHole)?.ParentUID ?? "";
        if (isTwoStepUpgrade)
            signalBus.Fire(new RemoveAllStarsAroundBlackHoleSignal { ParentUID = sector, StarsToRemove = [.. stars.Select(static star => star.StarUID)] });
        else signalBus.Fire(new ReloadSimplifiedSolarSystemsSignal { ParentUID = sector });
    }

    /// <summary>Names the star, starts its first state and saves it.</summary>
    internal void Add(StarData star)
    {
        var kind = kinds.Stars[star.StarType];
        star.BuildTime = kind.BuildTime;
        star.MaxLifeTime = kind.MaxLifeTime;
        star.ExplosionTime = kind.NovaTime;
        star.NameIndex = IncreaseCurrentStarNameIndex();
        Enter(star, star.CurrentStarState);
        AddElementToSave(star);
        timers.Continue(star);
    }

    private void Enter(StarData star, StarStateEnum state)
    {
        star.CurrentStarState = state;
        star.CurrentStateBeginUnixTime = (long)clock.UnixSeconds();
    }

    private void OnBuilt(StructureBuildSignal signal)
    {
        if (signal.StructureGroupType != StructureGroupTypeEnum.Star || GetDataFromSave(signal.UID) is not null) return;
        var star = new StarData
        {
            StarUID = signal.UID,
            ParentUID = signal.ParentUID ?? "",
            BlackHoleUID = signal.OtherRelationUID,
            StarType = signal.StructureType,
            StarPosition = signal.WorldPosition,
            CurrentStarState = StarStateEnum.Build,
        };
        Add(star);
        signalBus.Fire(new ExperienceSignal { Experience = ExperienceForStar });
        signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
        Report(star);
    }

    /// <summary>
    /// Each timer belongs to one state and is ignored if the star has left it. A star that was finished while the game was closed begins to shine when the
    /// player is back.
    /// </summary>
    private void OnTimer(UpdateTimeSignal signal)
    {
        if (GetDataFromSave(signal.GUID) is not { } star) return;
        switch (signal.Id, star.CurrentStarState)
        {
            case (CompletedActionTypeEnum.StarBuild, StarStateEnum.Build):
                Enter(star, StarStateEnum.Life);
                SaveFields(forceImmediateWrite: false);
                timers.Continue(star);
                break;
            case (CompletedActionTypeEnum.StarMaxLife, StarStateEnum.Life):
                timers.BeginExplosion(star);
                break;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Life) when timers.IsOverlooked(star):
                timers.BeginExplosion(star);
                return;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Life):
                Enter(star, StarStateEnum.Explosion);
                SaveFields(forceImmediateWrite: true);
                timers.Continue(star);
                break;
            case (CompletedActionTypeEnum.StarCoreSpawn, StarStateEnum.Explosion):
                Enter(star, StarStateEnum.StarCore);
                star.PersistentParticlesToCollect =
                    CollectionUtils.AddDictionaryByKeys(star.PersistentParticlesToCollect, kinds.Stars[star.StarType].ParticlesToSpawnUponExplosion);
                SaveFields(forceImmediateWrite: true);
                break;
            default:
                return;
        }

        Report(star);
    }

    private void Report(StarData star)
    {
        signalBus.Fire(new UpdateStarDiegeticSignal(star.StarUID));
        signalBus.Fire(new StarStateUpdatedSignal { GUID = star.StarUID, StarState = star.CurrentStarState });
    }

    private void OnLearned(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.StarLifeTutorial) LetHeldStarsLive();
    }

    private void LetHeldStarsLive()
    {
        foreach (var star in Elements.FindAll(static star => star.CurrentStarState == StarStateEnum.Life))
        {
            if (!timers.IsHeld(star)) continue;
            Enter(star, StarStateEnum.Life);
            timers.Release(star);
        }
    }

    /// <summary>The player has taken the core and decided what becomes of the star. Only the first decision counts.</summary>
    private void OnDecided(StarStateChangeSignal signal)
    {
        if (GetDataFromSave(signal.GUID) is not { } star) return;
        if (signal.StarState == StarStateEnum.SupernovaRemnant)
        {
            if (star.CurrentStarState != StarStateEnum.StarCore) return;
            star.SupernovaRemnantType = signal.SupernovaRemnantType;
            signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.StarCore, 1));
            signalBus.PlaySound(AudioClipTypeEnum.StarCoreCollectSound);
        }

        Enter(star, signal.StarState);
        SaveFields(forceImmediateWrite: true);
        Report(star);
    }

    /// <summary>Counts only particles that still lie around the star, wherever the player is now.</summary>
    private void OnParticles(StarCollectParticleSignal signal)
    {
        if (GetDataFromSave(signal.StarUID) is not { } star) return;
        foreach (var particle in signal.Resources)
        {
            if (!star.PersistentParticlesToCollect.TryGetValue(particle, out var left)) continue;
            if (left > 1) star.PersistentParticlesToCollect[particle] = left - 1;
            else star.PersistentParticlesToCollect.Remove(particle);
        }

        SaveFields(forceImmediateWrite: false);
        signalBus.Fire(new UpdateStarDiegeticSignal(star.StarUID));
    }
}
