namespace Corvamere.Engine;

/// <summary>Marks an entity that stays in the world but is neither found nor drawn.</summary>
public readonly struct Disabled;
