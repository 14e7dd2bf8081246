/*
 * Wraps a system and reads its attributes once, at construction, into the group, the order rules,
 * the written components and the queries it requires. Sorting relies on IsAfter, and Run calls the
 * system only if its requirements are met. Run also catches exceptions, so a failing system
 * doesn't stop the caller from running the next one.
 */
using System.Reflection;

namespace Corvamere.Engine;

/// <summary>A system with the information from its attributes.</summary>
internal sealed class SystemEntry
{
    private readonly IWorldSystem _system;
    private readonly Query[] _required;
    private readonly SystemOrderAttribute[] _order;
    private readonly ComponentUseAttribute[] _uses;
    private bool _failed;

    public SystemEntry(IWorldSystem system, World world)
    {
        var type = system.GetType();
        _system = system;
        _order = [.. type.GetCustomAttributes<SystemOrderAttribute>()];
        _uses = [.. type.GetCustomAttributes<ComponentUseAttribute>()];
        _required = [.. _uses.OfType<IRequirement>().Select(requirement => requirement.Query(world))];
        // Each use attribute must be a generic type, since GetGenericTypeDefinition throws for
        // others.
        Written = [.. _uses.Where(use => use.GetType().GetGenericTypeDefinition() == typeof(WritesAttribute<>)).Select(use => use.Component)];
        Group = type.GetCustomAttribute<RunsInAttribute>()?.Group ?? SystemGroup.Simulation;
    }

    public string Name => _system.GetType().Name;

    public SystemGroup Group { get; }

    /// <summary>The components that the system changes. If it runs other systems, the components that those change.</summary>
    public Type[] Written { get; set; }

    /// <summary>
    /// The rule may stand on either side: this system names the other as one to run after, or the
    /// other names this one as one to run before.
    /// </summary>
    public bool IsAfter(SystemEntry other) => Orders(other, isAfter: true) || other.Orders(this, isAfter: false);

    public void Run(ILogger logger)
    {
        foreach (var query in _required)
        {
            // A single empty query is enough to skip the system; _failed then keeps its value.
            if (query.IsEmpty)
                return;
        }

        try
        {
            _system.Update();
            // A success resets the flag, so a later error is logged again.
            _failed = false;
        }
        catch (Exception exception)
        {
            // An error that persists is logged only once, not in every tick.
            if (!_failed) logger.LogError(exception, "{System} failed.", Name);
            _failed = true;
        }
    }

    public override string ToString()
    {
        // Cuts the 11 characters of the suffix, so ReadsAttribute`1 becomes "reads".
        var uses = _uses.GroupBy(use => use.GetType().Name[..^"Attribute`1".Length].ToLowerInvariant())
            .Select(group => $"{group.Key} {string.Join(", ", group.Select(use => use.Component.Name))}");
        return $"{Name}: {string.Join("; ", uses)}";
    }

    /// <summary>
    /// Tests the instance rather than comparing types, so a rule that names a base class or
    /// interface applies to all systems derived from it.
    /// </summary>
    private bool Orders(SystemEntry other, bool isAfter) =>
        _order.Any(order => order.IsAfter == isAfter && order.Other.IsInstanceOfType(other._system));
}
