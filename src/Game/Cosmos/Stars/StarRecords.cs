using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

public sealed class StarData
{
    public string StarUID = "";

    public string ParentUID = "";

    public string? BlackHoleUID;

    public int NameIndex;

    [Range((int)StructureTypeEnum.StarPopulationIII, (int)StructureTypeEnum.StarPopulationI)]
    public StructureTypeEnum StarType;

    /// <summary>None before the player has chosen a remnant, and for stars that leave only dust.</summary>
    public StructureTypeEnum SupernovaRemnantType;

    public long CurrentStateBeginUnixTime;

    public float BuildTime;

    public float MaxLifeTime;

    public float ExplosionTime;

    public StarStateEnum CurrentStarState;

    public Vector3 StarPosition;

    /// <summary>Particles of the explosion that the player hasn't collected yet.</summary>
    public Dictionary<ParticleTypeEnum, int> PersistentParticlesToCollect = [];
}
