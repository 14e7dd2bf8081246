namespace Quenvell.Game;

/// <summary>The celebration of a town after a delivery. The town builds something new and lets off fireworks.</summary>
internal sealed class TownFeast(GameTime time)
{
    private const float SecondsToBuild = 2.5f;

    private readonly Newcomer _town = new(time);
    private float _growthBefore;

    /// <summary>Whether the town has reached a new stage, so that there are more fireworks.</summary>
    public bool IsGreat { get; private set; }

    /// <summary>Whether the player has opened the box with the town's gift.</summary>
    public bool IsGiftOpen { get; set; }

    /// <param name="uid">Id of the town.</param>
    /// <param name="growthBefore">Growth of the town before the delivery. A town that is still building continues from what is visible.</param>
    /// <param name="isGreat">Whether the town has reached a new stage.</param>
    /// <param name="after">Seconds until the celebration begins.</param>
    public void Begin(string uid, float growthBefore, bool isGreat, float after = 0)
    {
        (IsGreat, IsGiftOpen) = (isGreat, false);
        _growthBefore = SecondsAt(uid) < SecondsToBuild ? GrowthOf(uid, growthBefore) : growthBefore;
        _town.Begin(uid, after);
    }

    /// <summary>Returns the seconds since the celebration began, or null for other towns.</summary>
    public float? SecondsAt(string uid) => _town.SecondsOf(uid);

    /// <summary>Returns how much of the town is visible while it is still building.</summary>
    public float GrowthOf(string uid, float growth) => float.Lerp(_growthBefore, growth, _town.PartOf(uid, SecondsToBuild));
}
