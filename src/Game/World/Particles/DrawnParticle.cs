namespace Quenvell.Game;

/// <summary>A particle as it is drawn. Places are those on the ground; it floats a little above.</summary>
/// <param name="Id">Stays with the particle, so that its height and its gluons do. Small numbers are best.</param>
/// <param name="Before">One tick ago.</param>
/// <param name="Scale">1 is the size of its kind.</param>
/// <param name="Lift">Above where it floats, for one on its way to a collector.</param>
/// <param name="Light">How much of its light it sheds around itself.</param>
/// <param name="Brightness">Of its body.</param>
/// <param name="StandsOut">Whether its colour is another one than that of its drift, if its kind has several.</param>
public readonly record struct DrawnParticle(
    int Id, ParticleTypeEnum Kind, Vector3 Before, Vector3 Now, float Scale = 1, float Lift = 0, float Light = 1, float Brightness = 1,
    bool StandsOut = false);
