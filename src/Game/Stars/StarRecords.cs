namespace Quenvell.Data;

/// <summary>A star.</summary>
public sealed class StarData
{
    public string StarUID = "";

    public string ParentUID = "";

    public string? BlackHoleUID;

    public int NameIndex;

    public StructureTypeEnum StarType;

    /// <summary>None until the player has chosen.</summary>
    public StructureTypeEnum SupernovaRemnantType;

    public long CurrentStateBeginUnixTime;

    public float BuildTime;

    public float MaxLifeTime;

    public float ExplosionTime;

    public StarStateEnum CurrentStarState;

    public Vector3 StarPosition;

    /// <summary>What its explosion threw out and nobody has collected.</summary>
    public Dictionary<ParticleTypeEnum, int> PersistentParticlesToCollect = [];
}
