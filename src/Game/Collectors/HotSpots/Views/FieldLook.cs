namespace Quenvell.Game;

/// <summary>What a player sees of the state of a field. All values are from 0 to 1.</summary>
/// <param name="Fill">The share of its particles that a gravity field still has, or the fill level of a gluon field's storage.</param>
/// <param name="Clock">The progress until an empty gravity field refills, or of a gluon field's production. Otherwise 0.</param>
/// <param name="Work">How much a gluon field works. Must change gradually over half a second.</param>
/// <param name="Boost">Whether the field is boosted.</param>
public readonly record struct FieldLook(float Fill, float Clock = 0, float Work = 0, float Boost = 0)
{
    /// <summary>Returns the look after a share of the way to the next one. A restarted timer jumps to its beginning and doesn't run back.</summary>
    public FieldLook Toward(in FieldLook next, float part) => new(
        float.Lerp(Fill, next.Fill, part),
        next.Clock < Clock ? next.Clock : float.Lerp(Clock, next.Clock, part),
        float.Lerp(Work, next.Work, part),
        float.Lerp(Boost, next.Boost, part));

    internal Vector4 ForShader() => new(Fill, Clock, Work, Boost);
}
