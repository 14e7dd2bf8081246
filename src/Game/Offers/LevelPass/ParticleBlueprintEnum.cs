namespace Quenvell.Data;

/// <summary>Blueprints that a level pass could give; there are none yet.</summary>
public enum ParticleBlueprintEnum
{
    None = 0,
}
