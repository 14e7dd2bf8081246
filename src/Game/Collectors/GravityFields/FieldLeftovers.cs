namespace Quenvell.Game;

/// <summary>
/// Lets the last particles of a gravity field drift away if the player leaves it nearly empty, for instance with a full storage. A field refills only after it
/// is empty, so the player would otherwise have to come back for a single quark.
/// </summary>
internal sealed class FieldLeftovers(
    GenericFieldsManager fields, GravityFieldsManager gravityFields, GravitonMediator gravitons, World world, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    /// <summary>A field with a smaller share of its particles is nearly empty.</summary>
    private const float Few = 1 / 3f;

    private readonly Query _particles = world.Query<HotSpotParticleComponentData>();

    public void Initialize() => signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal is not { GameEntityType: GameEntityTypeEnum.GravityField, HasEntered: false }) return;
        if (fields.GetHotSpotDataByGUID(signal.UID).HotSpot is not { ParticlesRemainToCollect: > 0 } field) return;
        if (field.ParticlesRemainToCollect >= Few * field.ParticlesCapacity || gravitons.GetGravitonOn(field.OwnerUID) is not null) return;
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        foreach (var particle in _particles.InOrder())
            if (world.Get<HotSpotParticleComponentData>(particle).OwnerUID == field.OwnerUID) commands.Remove<HotSpotParticleComponentData>(particle);

        gravityFields.Empty(field);
    }
}
