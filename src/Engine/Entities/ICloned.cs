namespace Corvamere.Engine;

/// <summary>A component that a template must not share between the entities made from it.</summary>
public interface ICloned<out T>
{
    T Clone();
}
