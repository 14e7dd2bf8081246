namespace Corvamere.Engine;

/// <summary>Which way a widget takes the size of what it holds.</summary>
public enum Fit
{
    None,
    Width,
    Height,
    Both,
}
