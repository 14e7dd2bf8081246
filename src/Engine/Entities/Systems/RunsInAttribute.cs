namespace Corvamere.Engine;

/// <summary>The group to which a system belongs. The default is the simulation.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunsInAttribute(SystemGroup group) : Attribute
{
    public SystemGroup Group { get; } = group;
}
