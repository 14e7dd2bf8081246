namespace Quenvell.Game;

/// <summary>A planet as it is drawn.</summary>
/// <param name="Place">Its middle.</param>
/// <param name="Radius">Of its body.</param>
/// <param name="Lamps">What burns on the night side: a colour of which no part is above 1.</param>
/// <param name="Youth">1 for a ball of lava that has only just come together, 0 once it has cooled down.</param>
/// <param name="Category">0 for the smallest of its type. The seas of larger ones are deeper, until only islands are left.</param>
public readonly record struct DrawnPlanet(
    StructureTypeEnum Type, Vector3 Place, float Radius, Vector3 Lamps = default, float Youth = 0, float Category = 0);
