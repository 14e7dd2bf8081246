namespace Corvamere.Engine;

/// <summary>Fixes the order of two systems of one group. Where nothing is said, they run as they were registered.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class SystemOrderAttribute(Type other, bool isAfter) : Attribute
{
    public Type Other { get; } = other;

    public bool IsAfter { get; } = isAfter;
}

/// <summary>Runs once the other one has.</summary>
public sealed class AfterAttribute<T>() : SystemOrderAttribute(typeof(T), true) where T : IWorldSystem;

/// <summary>Runs while the other one still has to.</summary>
public sealed class BeforeAttribute<T>() : SystemOrderAttribute(typeof(T), false) where T : IWorldSystem;
