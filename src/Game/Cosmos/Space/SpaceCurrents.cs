namespace Quenvell.Game;

/// <summary>
/// Carries the player along with the matter between the stars. They are faster along a stream, and it takes them round its bends. Around a black hole they are
/// faster with its turn than against it.
/// </summary>
public sealed class SpaceCurrents(SpaceMediator space, StarburstRegionMediator regions, BlackHoleMediator blackHoles)
{
    /// <summary>Size of a stream relative to one in the plasma.</summary>
    internal const float Scale = 10;

    /// <summary>Additional speed in the middle of a current, relative to the player's own.</summary>
    private const float Strength = 0.7f;

    /// <summary>Distance up to which a black hole carries the player.</summary>
    private const float Reach = 900;

    /// <summary>Streams begin to flow with the first finished region, when the player has reasons to fly far.</summary>
    public bool DoStreamsFlow => regions.GetDataFromSave().Exists(static region => region.IsFinished);

    /// <summary>Returns the stream near a place. It winds like those of the plasma, but is larger.</summary>
    internal static ParticleStream FindStream(Vector3 place) => ParticleStream.At(place / Scale);

    /// <summary>Returns the velocity with which a player who steers really flies. Those who fly across a current keep their own.</summary>
    public Vector3 Carry(Vector3 velocity, Vector3 place)
    {
        if (!space.IsOverSector || space is not null) return velocity;
        var carried = velocity;
        if (DoStreamsFlow && FindStream(place) is { TakesIn: true } stream)
        {
            var depth = 1 - MathF.Abs(stream.Lane) / ParticleStream.HalfWidth;
            carried += stream.Way * (Strength * depth * Vector3.Dot(velocity, stream.Way));
        }

        foreach (var blackHole in blackHoles.GetDataFromSave())
        {
            var away = (place - blackHole.WorldPosition).Flat();
            if (away.Length() >= Reach) continue;
            var way = Vector3.Cross(away, Vector3.UnitY).Direction();
            carried += way * (Strength * (1 - away.Length() / Reach) * MathF.Abs(Vector3.Dot(velocity, way)));
        }

        return carried;
    }
}
