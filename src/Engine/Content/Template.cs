using System.Reflection;

namespace Corvamere.Engine;

/// <summary>A template that has been read. Makes any number of copies with all fields set, which aren't part of a scene yet.</summary>
internal sealed class Template
{
    private readonly ObjectPlan _root;
    private readonly ObjectPlan[] _plans;

    public Template(ObjectPlan root)
    {
        _root = root;
        _plans = [.. root.All()];
        for (var i = 0; i < _plans.Length; i++) _plans[i].Index = i;
    }

    public SceneObject Build()
    {
        var made = new SceneObject[_plans.Length];
        Make(_root, made);
        foreach (var plan in _plans) Bind(plan, made);
        return made[0];
    }

    private static SceneObject Make(ObjectPlan plan, SceneObject[] made)
    {
        var built = (SceneObject)Create(plan.Type, plan.Settings);
        made[plan.Index] = built;
        foreach (var component in plan.Components) built.Add((SceneComponent)Create(component.Type, component.Settings));
        foreach (var child in plan.Children) built.Add(Make(child, made));
        return built;
    }

    private static object Create(Type type, List<(ContentSetting Setting, object Value)> settings)
    {
        var created = Activator.CreateInstance(type, BindingFlags.DoNotWrapExceptions | BindingFlags.Public | BindingFlags.Instance, null, null, null)!;
        foreach (var (setting, value) in settings) setting.Set(created, value);
        return created;
    }

    private static void Bind(ObjectPlan plan, SceneObject[] made)
    {
        for (var i = 0; i < plan.Components.Count; i++)
        {
            foreach (var (reference, targets) in plan.Components[i].References)
            {
                object value;
                if (reference.IsList)
                {
                    var list = Array.CreateInstance(reference.Target, targets.Length);
                    for (var at = 0; at < targets.Length; at++) list.SetValue(Target(targets[at], made), at);
                    value = list;
                }
                else
                {
                    value = Target(targets[0], made);
                }

                reference.Field.SetValue(Component(plan, i, made), value);
            }
        }
    }

    private static object Target((ObjectPlan Object, int Component) target, SceneObject[] made) =>
        target.Component < 0 ? made[target.Object.Index] : Component(target.Object, target.Component, made);

    /// <summary>The object's own components come first, then those from the template.</summary>
    private static SceneComponent Component(ObjectPlan plan, int index, SceneObject[] made)
    {
        var components = made[plan.Index].Components;
        return components[components.Count - plan.Components.Count + index];
    }
}
