namespace Quenvell.Game;

/// <summary>
/// A free tachyon that accompanies the player for a while when they fly through a layer. It leaps away whenever the pilot gets close, but each time it takes a
/// little longer to notice. So a direct and fast flight catches it early, and patience catches it in the end.
/// </summary>
public sealed class StrayTachyon(
    PlayerManager player, PlayerPace pace, PlayerFreedom freedom, PlayerStorageManager storage, PlayableAreaMediator area, GameECSViewsManager views,
    QuestMediator quests, TimeManager timers, ParticleCollectAnimation animation, SignalBus signalBus, GameTime time, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>Seconds in which the tachyon flies from one place to the next.</summary>
    public const float SecondsOfLeap = 0.3f;

    private const string Timer = nameof(StrayTachyon);

    /// <summary>Seconds after a catch until the next tachyon may come.</summary>
    private const double SecondsToNext = 1800;

    /// <summary>Seconds of flight until the tachyon comes, and until it comes again after the player has let it go.</summary>
    private const float FlightBefore = 5, FlightBetween = 40;

    /// <summary>The tachyon leaves when nobody has been after it for this time.</summary>
    private const double SecondsToStay = 40;

    /// <summary>Distance from the pilot to a new place, and the distance at which the tachyon follows them so that it stays in the picture.</summary>
    private const float Leap = 44, Lost = 62;

    /// <summary>The same distances for places below the pilot in the picture, where there is less room.</summary>
    private const float LeapDown = 24, LostDown = 32;

    /// <summary>The pilot catches the tachyon within this distance.</summary>
    private const float Grasp = 13;

    /// <summary>The tachyon notices a pilot who would be there within this time, at most at this distance.</summary>
    private const float SecondsOfSight = 0.22f, FarthestSight = 40;

    /// <summary>Seconds by which it reacts later with each leap. At first it reacts at once.</summary>
    private const float Weariness = 0.05f;

    /// <summary>Least and greatest turn of a leap from the direction away from the pilot, in radians.</summary>
    private const float LeastTurn = 0.5f, GreatestTurn = 1.6f;

    private float _flown;
    private Vector3 _pilot;
    private Vector3 _velocity;
    private double _chasedAt;
    private float _seenFor;
    private int _leaps;

    /// <summary>Whether there is a tachyon now.</summary>
    public bool IsThere { get; private set; }

    /// <summary>The places between which the tachyon leaps, and the game time at which it has left the first one.</summary>
    public (Vector3 From, Vector3 To, double Start) Way { get; private set; }

    /// <summary>A direction across the pilot's flight.</summary>
    private Vector3 Aside => new Vector3(-_velocity.Z, 0, _velocity.X).Direction(CameraGround.Right);

    private bool CanCome => !views.IsInSpace && !pace.IsSlow && freedom.CanGo && storage.FreeSpace > 0
        && quests.IsClaimed(QuestTypeEnum.quest_travel_to_the_atomic_scale);

    public void Initialize() => signalBus.Subscribe<ChangeLayerSignal>(() => (IsThere, _flown) = (false, 0), lifetime);

    public void Tick()
    {
        if (time.Delta == 0 || player.GetPlayerPosition()?.Flat() is not { } pilot) return;
        _velocity = (pilot - _pilot) / time.Delta;
        _pilot = pilot;
        if (IsThere) Watch(pilot);
        else if (CanCome && (_flown += time.Delta) >= FlightBefore && !timers.HasTimer(Timer, CompletedActionTypeEnum.TachyonSpawn)) Come(pilot);
    }

    /// <summary>Returns where the tachyon is on its way at a moment of the game time.</summary>
    public Vector3 PlaceAt(double moment) =>
        Vector3.Lerp(Way.From, Way.To, Ease.QuadOut.At((float)Math.Clamp((moment - Way.Start) / SecondsOfLeap, 0, 1)));

    private void Come(Vector3 pilot)
    {
        IsThere = true;
        (_chasedAt, _leaps, _seenFor) = (time.Elapsed, 0, 0);
        Join(pilot, pilot + Aside * (3 * Leap));
        signalBus.PlaySound(AudioClipTypeEnum.ReachPointSound);
        signalBus.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StrayTachyonDialogue, BlockInput = false });
    }

    /// <summary>Leaps to the side of the pilot, as far ahead as they fly in the meantime.</summary>
    private void Join(Vector3 pilot, Vector3 from) => MoveTo(pilot + _velocity * SecondsOfLeap, Aside, from);

    private void Watch(Vector3 pilot)
    {
        if (time.Elapsed - Way.Start < SecondsOfLeap) return;
        var distance = Vector3.Distance(Way.To, pilot);
        var isSeen = distance < Math.Min(FarthestSight, Grasp + SecondsOfSight * _velocity.Length());
        _seenFor = isSeen ? _seenFor + time.Delta : 0;
        if (distance < Grasp) Catch(Way.To);
        else if (time.Elapsed - _chasedAt > SecondsToStay) Leave();
        else if (distance > Lost || Up(Way.To - pilot) < -LostDown) Join(pilot, Way.To);
        else if (_seenFor > Weariness * _leaps) Flee(Way.To, pilot);
    }

    private void Flee(Vector3 place, Vector3 pilot)
    {
        var chance = SeededRandom.PartOf((int)time.Tick);
        var turn = float.Lerp(LeastTurn, GreatestTurn, chance) * (_leaps % 2 == 0 ? 1 : -1);
        var away = Vector3.Transform((place - pilot).Direction(), Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn));
        _leaps++;
        (_chasedAt, _seenFor) = (time.Elapsed, 0);
        MoveTo(pilot, away, place);
        signalBus.PlaySound(AudioClipTypeEnum.XpParticleStart);
    }

    /// <summary>Leaps to a place beside the pilot that the player sees and can reach.</summary>
    private void MoveTo(Vector3 pilot, Vector3 direction, Vector3 from)
    {
        var way = direction * Leap;
        if (Up(way) < -LeapDown) way -= 2 * Up(way) * CameraGround.Ahead;
        var goal = pilot + way;
        var border = area.GetCurrentWorldSizeArea();
        Way = (from, goal.Length() > border ? goal.Direction() * border : goal, time.Elapsed);
    }

    private static float Up(Vector3 way) => Vector3.Dot(way, CameraGround.Ahead);

    /// <summary>There is always room for one tachyon, or a full storage would spoil the hunt.</summary>
    private void Catch(Vector3 place)
    {
        Leave();
        signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = CompletedActionTypeEnum.TachyonSpawn, Duration = SecondsToNext });
        var caught = new Dictionary<ResourceTypeEnum, int> { [ResourceTypeEnum.Tachyon] = 1 };
        animation.Burst(caught, place);
        signalBus.PlaySound(AudioClipTypeEnum.StarCoreCollectSound);
        storage.UpdatePlayerStorage(caught);
    }

    private void Leave()
    {
        IsThere = false;
        _flown = FlightBefore - FlightBetween;
    }
}
