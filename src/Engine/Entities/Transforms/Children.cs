namespace Corvamere.Engine;

/// <summary>The entities whose <see cref="Parent"/> is this one, in the order in which they came.</summary>
internal sealed class Children : List<Entity>;
