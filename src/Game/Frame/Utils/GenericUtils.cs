namespace Corvamere.Utils;

/// <summary>Arithmetic on amounts that stops at the limits of their type, where plain arithmetic would turn a fortune into a debt.</summary>
public static class GenericUtils
{
    public static T Add<T>(T a, T b) where T : INumber<T> => T.CreateSaturating(double.CreateChecked(a) + double.CreateChecked(b));

    public static T Subtract<T>(T a, T b) where T : INumber<T> => T.CreateSaturating(double.CreateChecked(a) - double.CreateChecked(b));

    /// <summary>Whole amounts lose the fraction of the product.</summary>
    public static T Multiply<T>(T amount, double factor) where T : INumber<T> => T.CreateSaturating(double.CreateChecked(amount) * factor);
}
