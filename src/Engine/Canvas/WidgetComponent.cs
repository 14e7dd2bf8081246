namespace Corvamere.Engine;

/// <summary>Base class of components that belong to a widget of this type.</summary>
public abstract class WidgetComponent<T> : SceneComponent where T : Widget
{
    public T Widget => (T)Object;
}

/// <summary>Base class of components that belong to any kind of widget.</summary>
public abstract class WidgetComponent : WidgetComponent<Widget>;
