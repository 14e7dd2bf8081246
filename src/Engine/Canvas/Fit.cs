namespace Corvamere.Engine;

/// <summary>The directions in which a widget takes the size of its content.</summary>
public enum Fit
{
    None,
    Width,
    Height,
    Both,
}
