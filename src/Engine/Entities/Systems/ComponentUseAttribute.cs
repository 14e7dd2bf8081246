namespace Corvamere.Engine;

/// <summary>States what a system does with a component type.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class ComponentUseAttribute(Type component) : Attribute
{
    public Type Component { get; } = component;
}

public sealed class ReadsAttribute<T>() : ComponentUseAttribute(typeof(T));

/// <summary>States that the system changes this component. Two systems that write the same component need a fixed order.</summary>
public sealed class WritesAttribute<T>() : ComponentUseAttribute(typeof(T));

/// <summary>The system only runs while there is an entity with this component.</summary>
public sealed class RequiresAttribute<T>() : ComponentUseAttribute(typeof(T)), IRequirement
{
    Query IRequirement.Query(World world) => world.Query<T>();
}

internal interface IRequirement
{
    Query Query(World world);
}
