namespace Quenvell.Game;

/// <summary>Where the player gains experience: at a field, or at home as soon as what he carries is worth the next level.</summary>
internal sealed class ExperienceSources(ExperienceManager experience, PlayerStorageManager storage, FieldPlaces fields)
{
    public MissionPlace? Find()
    {
        var field = fields.FindToGather();
        return field is { Layer: var layer } && storage.ParticlesInPlayerStorageCount >= experience.MissingExperience ? MissionPlace.Singularity(layer) : field;
    }
}
