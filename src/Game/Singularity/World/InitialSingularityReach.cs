namespace Quenvell.Game.ECS;

/// <summary>Knows who is in the initial singularity.</summary>
public sealed class InitialSingularityReach(World world)
{
    public bool Covers(Vector3 place)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        if (!singularity.Exists) return false;
        ref readonly var at = ref world.Get<Transform>(singularity.Entity);
        var away = new Vector2(place.X - at.Position.X, place.Z - at.Position.Z);
        return away.Length() < world.Get<ProximityCircle>(singularity.Entity).Reach(at);
    }
}
