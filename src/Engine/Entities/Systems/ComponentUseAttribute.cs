namespace Corvamere.Engine;

/// <summary>What a system does with a kind of component.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class ComponentUseAttribute(Type component) : Attribute
{
    public Type Component { get; } = component;
}

public sealed class ReadsAttribute<T>() : ComponentUseAttribute(typeof(T));

/// <summary>Two systems that write the same need a fixed order.</summary>
public sealed class WritesAttribute<T>() : ComponentUseAttribute(typeof(T));

/// <summary>The system rests until an entity with this component exists.</summary>
public sealed class RequiresAttribute<T>() : ComponentUseAttribute(typeof(T)), IRequirement
{
    Query IRequirement.Query(World world) => world.Query<T>();
}

internal interface IRequirement
{
    Query Query(World world);
}
