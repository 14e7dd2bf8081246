namespace Quenvell.Game;

/// <summary>Finds where the player gains experience: at a field, or at the singularity once what they carry is worth the next level.</summary>
internal sealed class ExperienceSources(ExperienceManager experience, PlayerStorageManager storage, FieldPlaces fields)
{
    public MissionPlace? Find()
    {
        var missing = experience.MissingExperience - storage.ParticlesInPlayerStorageCount;
        var field = fields.FindToGather(enough: Math.Max(1, missing));
        return field is { Layer: var layer } && missing <= 0 ? MissionPlace.Singularity(layer) : field;
    }
}
