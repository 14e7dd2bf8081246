namespace Quenvell.Game;

/// <summary>Where the player gains experience: at a field, or at home as soon as what he carries is worth the next level.</summary>
internal sealed class ExperienceSources(ExperienceManager experience, PlayerStorageManager storage, FieldPlaces fields, GameECSViewsManager views)
{
    public MissionPlace? Find() => storage.ParticlesInPlayerStorageCount >= experience.MissingExperience
        ? MissionPlace.Singularity(views.CurrentLayerType == LayerTypeEnum.Atom ? LayerTypeEnum.Atom : LayerTypeEnum.QGP)
        : fields.FindToGather();
}
