using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A star.</summary>
public sealed class StarData
{
    public string StarUID = "";

    public string ParentUID = "";

    public string? BlackHoleUID;

    public int NameIndex;

    [Range((int)StructureTypeEnum.StarPopulationIII, (int)StructureTypeEnum.StarPopulationI)]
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

    /// <summary>When that last came together again around what is left of it.</summary>
    public long GatheredUnixTime;

    /// <summary>How much of its present state the star has behind it, from 0 to 1. States without an end are over at once.</summary>
    public float GetStateProgress(DateTimeOffset now)
    {
        var passed = now.ToUnixTimeSeconds() - CurrentStateBeginUnixTime;
        var duration = CurrentStarState switch
        {
            StarStateEnum.Build => BuildTime,
            StarStateEnum.Life => MaxLifeTime,
            StarStateEnum.Explosion => ExplosionTime,
            _ => 0,
        };
        return passed <= 0 ? 0 : passed >= duration ? 1 : passed / duration;
    }
}
