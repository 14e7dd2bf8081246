namespace Quenvell.Game;

/// <summary>
/// Keeps the stars and leads each through its states. Timers end these, even while the game is closed or the player is elsewhere. After the explosion, the
/// player decides.
/// </summary>
public sealed class StarManager : StarSavableObject, IInitializable
{
    private const int ExperienceForStar = 500;
    private const int ExplosionsPerLevel = 100;
    private const int StarsAroundFirst = 5;
    private const int SecondsToGather = 3600;

    private readonly StarConfigurationsSO _kinds;
    private readonly StarNamesSO _names;
    private readonly BlackHoleMediator _blackHoles;
    private readonly DustCloudDebris _debris;
    private readonly SpaceMediator _space;
    private readonly StarTimers _timers;
    private readonly ExperienceManager _experience;
    private readonly TimeProvider _clock;
    private readonly SignalBus _signalBus;

    public StarManager(
        SaveManager saveManager, StarConfigurationsSO kinds, StarNamesSO names, BlackHoleMediator blackHoles, DustCloudDebris debris, SpaceMediator space,
        StarTimers timers, ExperienceManager experience, TimeProvider clock, SignalBus signalBus, Lifetime lifetime)
        : base(saveManager)
    {
        (_kinds, _names, _blackHoles, _debris, _space) = (kinds, names, blackHoles, debris, space);
        (_timers, _experience, _clock, _signalBus) = (timers, experience, clock, signalBus);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        signalBus.Subscribe<StarCollectParticleSignal>(OnParticles, lifetime);
        signalBus.Subscribe<StructureBuildSignal>(OnBuilt, lifetime);
        signalBus.Subscribe<StarStateChangeSignal>(OnDecided, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(OnLearned, lifetime);
    }

    public string NextStarName => GetStarName(NextStarNameIndex);

    public void Initialize()
    {
        InitializeSave();
        foreach (var star in Elements) _timers.Continue(star);
        if (_timers.MayStarsEnd) LetHeldStarsLive();
    }

    /// <summary>
    /// Counts stars for missions about the stars around the first black hole. The black hole was a star itself and doesn't count. When it is fully grown, the
    /// stars that it has swallowed count too.
    /// </summary>
    public int CountFor(Func<StarData, bool> isMeant) =>
        _blackHoles.GetDataFromSave() is [{ BlackHoleState: BlackHoleStateEnum.CentralBlackHole }, ..]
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

    /// <summary>Around a star remnant, particles gather again from time to time for players who fly between its planets.</summary>
    public void LetGather(StarData star)
    {
        var now = (long)_clock.UnixSeconds();
        var passed = now - (star.GatheredUnixTime > 0 ? star.GatheredUnixTime : star.CurrentStateBeginUnixTime);
        // A negative span means that the system clock was set back: then gather at once.
        if (star.CurrentStarState < StarStateEnum.SupernovaRemnant || passed is >= 0 and < SecondsToGather) return;
        star.GatheredUnixTime = now;
        star.PersistentParticlesToCollect = new(_kinds.Stars[star.StarType].ParticlesToSpawnUponExplosion);
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>From now on, these cores no longer count as news.</summary>
    public void NoticeCores(IEnumerable<StarData> cores)
    {
        var news = cores.Where(static core => !core.IsCoreNoticed).ToList();
        foreach (var core in news) core.IsCoreNoticed = true;
        if (news.Count > 0) SaveFields(forceImmediateWrite: false);
    }

    /// <summary>The name with this index. Names repeat once all are used.</summary>
    public string GetStarName(int index) => _names.StarNames[(int)((uint)index % _names.StarNames.Count)];

    /// <summary>After growth in two steps, the black hole swallows the stars around it. Otherwise, the remnants of these stars stay.</summary>
    public void HandleStarsStatesAroundBlackHoleAfterUpgrade(string blackHole, bool isTwoStepUpgrade)
    {
        var stars = Elements.FindAll(star => star.BlackHoleUID == blackHole);
        foreach (var star in stars)
        {
            _timers.Remove(star);
            if (isTwoStepUpgrade) Elements.Remove(star);
            else Enter(star, StarStateEnum.SupernovaRemnantComplete);
        }

        SaveFields(forceImmediateWrite: true);
        if (_blackHoles.GetDataFromSave(blackHole) is { } hole) _debris.Throw(hole.WorldPosition, stars.Select(static star => star.StarPosition));
        var sector = _space.GetCurrentGalaxySector() ?? _blackHoles.GetDataFromSave(blackHole)?.ParentUID ?? "";
        if (isTwoStepUpgrade)
            _signalBus.Fire(new RemoveAllStarsAroundBlackHoleSignal { ParentUID = sector, StarsToRemove = [.. stars.Select(static star => star.StarUID)] });
        else _signalBus.Fire(new ReloadSimplifiedSolarSystemsSignal { ParentUID = sector });
    }

    /// <summary>Names the star, starts its first state and saves it.</summary>
    internal void Add(StarData star)
    {
        var kind = _kinds.Stars[star.StarType];
        star.BuildTime = kind.BuildTime;
        star.MaxLifeTime = kind.MaxLifeTime;
        star.ExplosionTime = kind.NovaTime;
        star.NameIndex = IncreaseCurrentStarNameIndex();
        Enter(star, star.CurrentStarState);
        AddElementToSave(star);
        _timers.Continue(star);
    }

    private void Enter(StarData star, StarStateEnum state, double? since = null)
    {
        star.CurrentStarState = state;
        star.CurrentStateBeginUnixTime = (long)(since ?? _clock.UnixSeconds());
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
        _signalBus.Fire(new ExperienceSignal { Experience = ExperienceForStar });
        _signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
        Report(star);
    }

    /// <summary>
    /// Each timer belongs to one state and is ignored if the star has left it. A star that begins to shine while the game is closed ages as well, but its
    /// explosion waits for the player.
    /// </summary>
    private void OnTimer(UpdateTimeSignal signal)
    {
        if (GetDataFromSave(signal.GUID) is not { } star) return;
        switch (signal.Id, star.CurrentStarState)
        {
            case (CompletedActionTypeEnum.StarBuild, StarStateEnum.Build):
                Enter(star, StarStateEnum.Life, signal.Ended);
                SaveFields(forceImmediateWrite: false);
                _timers.Continue(star, signal.Ended);
                break;
            case (CompletedActionTypeEnum.StarMaxLife, StarStateEnum.Life):
                _timers.BeginExplosion(star);
                break;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Life) when _timers.IsOverlooked(star):
                _timers.BeginExplosion(star);
                return;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Life):
                Enter(star, StarStateEnum.Explosion);
                SaveFields(forceImmediateWrite: true);
                _timers.Continue(star);
                _experience.PayFor(ExplosionsPerLevel);
                break;
            case (CompletedActionTypeEnum.StarCoreSpawn, StarStateEnum.Explosion):
                Enter(star, StarStateEnum.StarCore);
                star.PersistentParticlesToCollect =
                    CollectionUtils.AddDictionaryByKeys(star.PersistentParticlesToCollect, _kinds.Stars[star.StarType].ParticlesToSpawnUponExplosion);
                SaveFields(forceImmediateWrite: true);
                break;
            default:
                return;
        }

        Report(star);
    }

    private void Report(StarData star)
    {
        _signalBus.Fire(new UpdateStarDiegeticSignal(star.StarUID));
        _signalBus.Fire(new StarStateUpdatedSignal { GUID = star.StarUID, StarState = star.CurrentStarState });
    }

    private void OnLearned(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.StarLifeTutorial) LetHeldStarsLive();
    }

    private void LetHeldStarsLive()
    {
        foreach (var star in Elements.FindAll(static star => star.CurrentStarState == StarStateEnum.Life))
        {
            if (!_timers.IsHeld(star)) continue;
            Enter(star, StarStateEnum.Life);
            _timers.Release(star);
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
            _signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.StarCore, 1));
            _signalBus.PlaySound(AudioClipTypeEnum.StarCoreCollectSound);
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
        _signalBus.Fire(new UpdateStarDiegeticSignal(star.StarUID));
    }
}
