namespace Corvamere.Engine;

/// <summary>A private field of a component that gets the service of its type, before any component of the new objects is created.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ServiceAttribute : Attribute;
