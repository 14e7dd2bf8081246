namespace Corvamere.Engine;

/// <summary>The group a system belongs to, if it is not the simulation.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunsInAttribute(SystemGroup group) : Attribute
{
    public SystemGroup Group { get; } = group;
}
