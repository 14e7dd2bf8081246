namespace Corvamere.Engine;

/// <summary>Defines the order of two systems in the same group. By default, systems run in the order of registration.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class SystemOrderAttribute(Type other, bool isAfter) : Attribute
{
    public Type Other { get; } = other;

    public bool IsAfter { get; } = isAfter;
}

/// <summary>The system runs after the other one.</summary>
public sealed class AfterAttribute<T>() : SystemOrderAttribute(typeof(T), true) where T : IWorldSystem;

/// <summary>The system runs before the other one.</summary>
public sealed class BeforeAttribute<T>() : SystemOrderAttribute(typeof(T), false) where T : IWorldSystem;
