namespace Corvamere.Utils;

/// <summary>Calculations that stop at the limits of a type instead of overflowing, so that a large balance can't become negative.</summary>
public static class GenericUtils
{
    public static T Add<T>(T a, T b) where T : INumber<T> => T.CreateSaturating(double.CreateChecked(a) + double.CreateChecked(b));

    public static T Subtract<T>(T a, T b) where T : INumber<T> => T.CreateSaturating(double.CreateChecked(a) - double.CreateChecked(b));

    /// <summary>Whole numbers are cut, not rounded.</summary>
    public static T Multiply<T>(T amount, double factor) where T : INumber<T> => T.CreateSaturating(double.CreateChecked(amount) * factor);
}
