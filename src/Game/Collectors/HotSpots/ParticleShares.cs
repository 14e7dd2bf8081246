namespace Quenvell.Utils;

public static class ParticleShares
{
    /// <summary>Divides a number of particles of a field among the kinds that appear there, by how often each of them does. Nothing is left over.</summary>
    public static IEnumerable<(ParticleConfigurationSO Kind, int Count)> Share(
        this IReadOnlyList<ParticleConfigurationSO> kinds, HotSpotFieldTypeEnum field, int count)
    {
        var behaviour = field == HotSpotFieldTypeEnum.Gravity ? ParticleBehaviourTypeEnum.GravityField : ParticleBehaviourTypeEnum.MagneticField;
        var all = kinds.Where(kind => kind.ParticleBehaviourType == behaviour).ToList();
        var total = all.Sum(static kind => kind.SpawnWeight);
        var (weight, given) = (0, 0);
        foreach (var kind in all)
        {
            weight += kind.SpawnWeight;
            var share = (int)Math.Round((double)count * weight / total, MidpointRounding.AwayFromZero) - given;
            given += share;
            yield return (kind, share);
        }
    }
}
