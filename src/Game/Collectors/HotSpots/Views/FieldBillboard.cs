namespace Quenvell.UI;

/// <summary>The card of the field that the player is at. Where several fields of its kind meet, it shows the one that was entered last.</summary>
public abstract class FieldBillboard : BillboardDiegetic
{
    private const double SecondsToSwell = 0.4;
    private const float Swelling = 0.08f;

    [Service] private readonly Tweens _tweens = null!;

    private readonly List<string> _near = [];
    private (string UID, int State)? _before;

    protected override void OnEnter(string uid)
    {
        _near.Add(uid);
        Show(uid);
    }

    protected override void OnExit(string uid)
    {
        _near.Remove(uid);
        if (uid != UID) return;
        Hide(); // A field that was left by a journey may be forgotten already, so that nothing can be shown for it.
        if (_near.Count > 0) Show(_near[^1]);
    }

    /// <summary>Call this in every update with the state of the field. When the state changes, the card swells once.</summary>
    protected void Follow(int state)
    {
        if (_before is { } before && before.UID == UID && before.State != state)
            _tweens.Value(0, MathF.PI, 2 * SecondsToSwell, turn => Object.Get<Pin>()!.Scale = 1 + Swelling * MathF.Sin(turn), WhileEnabled);

        _before = (UID, state);
    }
}
