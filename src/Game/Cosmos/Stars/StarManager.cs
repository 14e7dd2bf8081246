namespace Quenvell.Game;

/// <summary>
/// Keeps the stars and leads each of them through its stages. Timers end them, also while the game is closed or the player is
/// elsewhere; after the explosion he decides.
/// </summary>
public sealed class StarManager : StarSavableObject, IInitializable
{
    private const double SecondsToExplosion = 1;
    private const double SecondsToCore = 1;
    private const int ExperienceForStar = 500;
    private const int StarsAroundFirst = 5;

    private static readonly CompletedActionTypeEnum[] Timers =
        [CompletedActionTypeEnum.StarBuild, CompletedActionTypeEnum.StarMaxLife, CompletedActionTypeEnum.StarExplosion, CompletedActionTypeEnum.StarCoreSpawn];

    private readonly StarConfigurationsSO _kinds;
    private readonly StarNamesSO _names;
    private readonly BlackHoleMediator _blackHoles;
    private readonly DustCloudDebris _debris;
    private readonly SpaceMediator _space;
    private readonly TimeManager _timers;
    private readonly TutorialManager _tutorials;
    private readonly TimeProvider _clock;
    private readonly SignalBus _signalBus;

    public StarManager(
        SaveManager saveManager, StarConfigurationsSO kinds, StarNamesSO names,
        BlackHoleMediator blackHoles, DustCloudDebris debris, SpaceMediator space, TimeManager timers, TutorialManager tutorials, TimeProvider clock, SignalBus signalBus,
        Lifetime lifetime)
        : base(saveManager)
    {
        (_kinds, _names, _blackHoles, _debris, _space) = (kinds, names, blackHoles, debris, space);
        (_timers, _tutorials, _clock, _signalBus) = (timers, tutorials, clock, signalBus);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        signalBus.Subscribe<StarCollectParticleSignal>(OnParticles, lifetime);
        signalBus.Subscribe<StructureBuildSignal>(OnBuilt, lifetime);
        signalBus.Subscribe<StarStateChangeSignal>(OnDecided, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(OnLearned, lifetime);
    }

    public void Initialize()
    {
        InitializeSave();
        foreach (var star in Elements) Continue(star);
        if (_tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial)) LetHeldStarsLive();
    }

    /// <summary>
    /// What missions count that speak of the stars around the first black hole, which itself was one. Those that it has swallowed
    /// count as well once it is done.
    /// </summary>
    public int CountFor(Func<StarData, bool> isMeant) =>
        _blackHoles.GetDataFromSave() is [{ BlackHoleState: BlackHoleStateEnum.CentralBlackHole }, ..] ? StarsAroundFirst : Math.Max(0, Elements.Count(isMeant) - 1);

    /// <summary>Takes all that still lies around the star from there.</summary>
    public Dictionary<ParticleTypeEnum, int> TakePersistentParticles(StarData star)
    {
        var particles = star.PersistentParticlesToCollect;
        star.PersistentParticlesToCollect = [];
        SaveFields(forceImmediateWrite: true);
        return particles;
    }

    /// <summary>There are more stars than names when somebody builds for long.</summary>
    public string GetStarName(int index) => _names.StarNames[index % _names.StarNames.Count];

    private void Register(StarData star, CompletedActionTypeEnum timer, double seconds, double? since = null) =>
        _signalBus.Fire(new RegisterTimeSignal { UID = star.StarUID, Id = timer, Duration = seconds, Since = since });

    private void Enter(StarData star, StarStateEnum state, double? since = null)
    {
        star.CurrentStarState = state;
        star.CurrentStateBeginUnixTime = (long)(since ?? _clock.UnixSeconds());
    }

    private void OnBuilt(StructureBuildSignal signal)
    {
        if (signal.StructureGroupType != StructureGroupTypeEnum.Star || GetDataFromSave(signal.UID) is not null) return;
        var kind = _kinds.Stars[signal.StructureType];
        var star = new StarData
        {
            StarUID = signal.UID,
            ParentUID = signal.ParentUID ?? "",
            BlackHoleUID = signal.OtherRelationUID,
            NameIndex = IncreaseCurrentStarNameIndex(),
            StarType = signal.StructureType,
            StarPosition = signal.WorldPosition,
            BuildTime = kind.BuildTime,
            MaxLifeTime = kind.MaxLifeTime,
            ExplosionTime = kind.NovaTime,
        };
        Enter(star, StarStateEnum.Build);
        AddElementToSave(star);
        _signalBus.Fire(new ExperienceSignal { Experience = ExperienceForStar });
        Register(star, CompletedActionTypeEnum.StarBuild, star.BuildTime);
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.BuildSphere });
        Report(star);
    }

    /// <summary>
    /// What the timers of a stage do holds only in that stage: whoever has moved the star on meanwhile is right. A star that ignites while
    /// nobody plays grows old as well, but its last seconds wait for the player.
    /// </summary>
    private void OnTimer(UpdateTimeSignal signal)
    {
        if (GetDataFromSave(signal.GUID) is not { } star) return;
        switch (signal.Id, star.CurrentStarState)
        {
            case (CompletedActionTypeEnum.StarBuild, StarStateEnum.Build):
                Enter(star, StarStateEnum.Life, signal.Ended);
                SaveFields(forceImmediateWrite: false);
                Continue(star, signal.Ended);
                break;
            case (CompletedActionTypeEnum.StarMaxLife, StarStateEnum.Life):
                _signalBus.Fire(new ReadySignal($"{GetStarName(star.NameIndex)}'s core"));
                Register(star, CompletedActionTypeEnum.StarExplosion, SecondsToExplosion);
                break;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Life):
                Enter(star, StarStateEnum.Explosion);
                SaveFields(forceImmediateWrite: true);
                Continue(star);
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

    /// <summary>Lets the stage of a star end in time, unless it does so already. No star stands still because a timer was lost.</summary>
    private void Continue(StarData star, double? since = null)
    {
        var (timer, seconds) = star.CurrentStarState switch
        {
            StarStateEnum.Build => (CompletedActionTypeEnum.StarBuild, star.BuildTime),
            StarStateEnum.Life => (CompletedActionTypeEnum.StarMaxLife, star.MaxLifeTime),
            StarStateEnum.Explosion => (CompletedActionTypeEnum.StarCoreSpawn, SecondsToCore),
            _ => default,
        };
        if (timer == CompletedActionTypeEnum.None || _timers.GetTimeDataByGUID(star.StarUID) is not null) return;
        Register(star, timer, seconds, since);

        // The first star waits until the player has learned what the end of its life brings.
        if (timer == CompletedActionTypeEnum.StarMaxLife && !_tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial)) Hold(star, true);
    }

    private void Hold(StarData star, bool isHeld) =>
        _signalBus.Fire(new StopTimeSignal { Guid = star.StarUID, IsStopped = isHeld, ResetTimestampEnd = true });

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
            if (_timers.GetTimeDataByGUID(star.StarUID) is not { IsStopped: true }) continue;
            Enter(star, StarStateEnum.Life);
            Hold(star, false);
        }
    }

    /// <summary>The player has taken the core and says what becomes of the star. There is one core, so he does it once.</summary>
    private void OnDecided(StarStateChangeSignal signal)
    {
        if (GetDataFromSave(signal.GUID) is not { } star) return;
        if (signal.StarState == StarStateEnum.SupernovaRemnant)
        {
            if (star.CurrentStarState != StarStateEnum.StarCore) return;
            star.SupernovaRemnantType = signal.SupernovaRemnantType;
            _signalBus.Fire(new ResourceSignal
            {
                ResourceOperationType = ResourceOperationTypeEnum.Add, ResourceType = ResourceTypeEnum.StarCore, Value = 1,
            });
            _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.StarCoreCollectSound });
        }

        Enter(star, signal.StarState);
        SaveFields(forceImmediateWrite: true);
        Report(star);
    }

    /// <summary>Only what still lies around the star counts, wherever the player is by now.</summary>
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

    /// <summary>The stars around it have served: it swallows them, or keeps what has become of them.</summary>
    public void HandleStarsStatesAroundBlackHoleAfterUpgrade(string blackHole, bool isTwoStepUpgrade)
    {
        var stars = Elements.FindAll(star => star.BlackHoleUID == blackHole);
        foreach (var star in stars)
        {
            foreach (var timer in Timers) _signalBus.Fire(new RemoveTimeSignal { GUID = star.StarUID, CompletedActionTypeID = timer });
            if (isTwoStepUpgrade) Elements.Remove(star);
            else Enter(star, StarStateEnum.SupernovaRemnantComplete);
        }

        SaveFields(forceImmediateWrite: true);
        if (_blackHoles.GetDataFromSave(blackHole) is { } hole) _debris.Throw(hole.WorldPosition, stars.Select(static star => star.StarPosition));
        var sector = _space.GetCurrentGalaxySector() ?? _blackHoles.GetDataFromSave(blackHole)?.ParentUID ?? "";
        if (isTwoStepUpgrade) _signalBus.Fire(new RemoveAllStarsAroundBlackHoleSignal { ParentUID = sector, StarsToRemove = [.. stars.Select(static star => star.StarUID)] });
        else _signalBus.Fire(new ReloadSimplifiedSolarSystemsSignal { ParentUID = sector });
    }
}
