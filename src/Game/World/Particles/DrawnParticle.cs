namespace Quenvell.Game;

/// <summary>A particle as it is drawn, which is a little above its positions.</summary>
/// <param name="Id">Must stay the same for a particle, since height and gluons depend on it. Small numbers use less memory.</param>
/// <param name="Before">Position one tick ago.</param>
/// <param name="Scale">Factor on the usual size of its kind.</param>
/// <param name="Light">Factor on the light that the particle casts around itself.</param>
/// <param name="Brightness">Factor on the brightness of the particle itself.</param>
public readonly record struct DrawnParticle(
    int Id, ParticleTypeEnum Kind, Vector3 Before, Vector3 Now, float Scale = 1, float Light = 1, float Brightness = 1);
