namespace Quenvell.Game;

/// <summary>
/// Decides how large and bright free particles are drawn. Those that the player can't collect now are smaller and darker, so that the others stand out.
/// </summary>
public sealed class FreeParticleLight(World world, PlayableAreaMediator area, GatheringFocus focus)
{
    /// <summary>Width of the strip at the border in which particles become darker.</summary>
    private const float FadingAtBorder = 6;

    /// <summary>Factors for particles behind the border, which can't be reached yet.</summary>
    private const float LightBehindBorder = 0.12f, SizeBehindBorder = 0.8f;

    /// <summary>
    /// Particles in a field are close together, so each casts less light around itself. Its own brightness is at least this part of the usual one, so that the
    /// field can be seen from far away.
    /// </summary>
    private const float LightInField = 0.4f, LeastBrightnessInField = 0.6f;

    /// <summary>Factor for particles around a graviton. The player needn't collect them.</summary>
    private const float AtGraviton = 0.4f;

    /// <summary>Factors for free particles that pass a full field, so that the player recognises those that can be collected there.</summary>
    private const float SizeInField = 0.6f, LightOfPassing = 0.1f;

    /// <summary>Width of the ring around a field in which passing particles become darker, as a share of its radius.</summary>
    private const float Rim = 0.25f;

    /// <summary>Lowest brightness, so that every particle stays visible.</summary>
    private const float Darkest = 0.35f;

    /// <summary>Distances of the camera between which free particles become part of the background, so that fields and buildings stand out.</summary>
    private const float Near = 50, Far = 400;

    /// <summary>Factors from there for particles that the player can't reach at the moment.</summary>
    private const float SizeFromAfar = 0.4f, LightFromAfar = 0.2f;

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly List<HotSpotData> _fullFields = [];
    private Transform? _singularity;
    private float _border;
    private float _afar;

    /// <summary>Must be called once per frame, before the particles are drawn.</summary>
    public void Prepare(Frame frame, bool isInSpace)
    {
        _singularity = world.Singleton<InitialSingularityComponentData>() is { Exists: true } found ? world.Get<Transform>(found.Entity) : null;
        _border = isInSpace ? float.PositiveInfinity : area.GetVisibleBorder();
        var distance = frame.View.FindMiddle() is { } centre ? Vector3.Distance(frame.View.Position, centre) : 0;
        _afar = isInSpace ? 0 : Math.Clamp((distance - Near) / (Far - Near), 0, 1);
        _fullFields.Clear();
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            if (field.HotSpot.ParticlesRemainToCollect > 0 && frame.View.Sees(field.HotSpot.Place, field.HotSpot.Radius)) _fullFields.Add(field.HotSpot);
        }
    }

    /// <summary>Returns factors for a particle that belongs to no field.</summary>
    public ParticleLight AtLarge(Vector3 place, ResourceTypeEnum resource)
    {
        var (size, focused) = Focus(place, resource);
        var apart = ApartFromFields(place);
        var light = focused * float.Lerp(LightOfPassing, 1, apart);
        var recess = _afar * (1 - focused);
        return new ParticleLight(
            size * float.Lerp(SizeInField, 1, apart) * float.Lerp(1, SizeFromAfar, recess), light * float.Lerp(1, LightFromAfar, recess),
            float.Lerp(Darkest, 1, light) * float.Lerp(1, LightFromAfar, recess));
    }

    /// <summary>Returns factors for a particle in a field.</summary>
    /// <param name="hasGraviton">Whether a graviton collects the particles of the field.</param>
    public ParticleLight InField(Vector3 place, ResourceTypeEnum resource, bool hasGraviton)
    {
        var (size, focused) = Focus(place, resource);
        var factor = hasGraviton ? AtGraviton : 1;
        var brightness = float.Lerp(focused, 1, LeastBrightnessInField * focus.RoomFor(resource));
        return new ParticleLight(size, LightInField * focused * factor, float.Lerp(Darkest, 1, brightness) * factor);
    }

    /// <summary>Particles that the player could collect are the brightest. Those inside the singularity are invisible.</summary>
    private (float Size, float Light) Focus(Vector3 place, ResourceTypeEnum resource)
    {
        var inside = Math.Clamp((_border - Vector3.Distance(place, PlayableAreaMediator.VisibleMiddle)) / FadingAtBorder, 0, 1);
        var left = _singularity is { } middle ? SingularityPainter.Swallow(place, middle.Position, middle.Scale) : 1;
        return (left * float.Lerp(SizeBehindBorder, 1, inside), focus.At(place, resource) * float.Lerp(LightBehindBorder, 1, inside));
    }

    /// <summary>Returns 0 inside fields that have particles to collect, and 1 far from them.</summary>
    private float ApartFromFields(Vector3 place)
    {
        var apart = 1f;
        foreach (var field in _fullFields)
            apart = Math.Min(apart, Math.Clamp((Vector3.Distance(place.Flat(), field.Place) / field.Radius - 1) / Rim, 0, 1));

        return apart;
    }
}

/// <summary>Factors on the look of a particle.</summary>
/// <param name="Light">Factor on the light that the particle casts around itself.</param>
/// <param name="Brightness">Factor on the brightness of the particle itself.</param>
public readonly record struct ParticleLight(float Size, float Light, float Brightness);
