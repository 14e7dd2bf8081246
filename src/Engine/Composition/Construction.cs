using System.Reflection;
using Autofac;

namespace Corvamere.Engine;

/// <summary>
/// Creates a single service with everything that its constructor needs. The container itself would compile code for each class, which takes longer than the
/// rest of the start.
/// </summary>
internal static class Construction<T> where T : class
{
    private static readonly ConstructorInfo Constructor = typeof(T).GetConstructors() is [var only]
        ? only
        : throw new InvalidOperationException($"{typeof(T).Name} needs one public constructor.");

    private static readonly (Type Type, bool IsOptional)[] Needed =
        [.. Constructor.GetParameters().Select(static parameter => (parameter.ParameterType, parameter.HasDefaultValue))];

    public static T Run(IComponentContext context)
    {
        var services = new object?[Needed.Length];
        for (var i = 0; i < services.Length; i++)
            services[i] = Needed[i].IsOptional ? context.ResolveOptional(Needed[i].Type) : context.Resolve(Needed[i].Type);
        return (T)Constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, services, null);
    }
}
