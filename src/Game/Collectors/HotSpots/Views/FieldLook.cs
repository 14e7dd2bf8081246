namespace Quenvell.Game;

/// <summary>What a player sees of the state of a field. All values are from 0 to 1.</summary>
/// <param name="Fill">The share of its particles that is left, or the fill level of a hungry gluon field. Other gluon fields have 1.</param>
/// <param name="Clock">The progress of its timer, or 1 while the player can collect something or feed it.</param>
/// <param name="Activity">How much a gluon field works, or the upgrades of a gravity field. Must change gradually over half a second.</param>
/// <param name="Boost">Whether the field is boosted.</param>
public readonly record struct FieldLook(float Fill, float Clock, float Activity = 0, float Boost = 0)
{
    /// <summary>Returns the look after a share of the way to the next one. A restarted timer jumps to its beginning and doesn't run back.</summary>
    public FieldLook Toward(in FieldLook next, float part) => new(
        float.Lerp(Fill, next.Fill, part),
        next.Clock < Clock ? next.Clock : float.Lerp(Clock, next.Clock, part),
        float.Lerp(Activity, next.Activity, part),
        float.Lerp(Boost, next.Boost, part));

    internal Vector4 ForShader() => new(Fill, Clock, Activity, Boost);
}
