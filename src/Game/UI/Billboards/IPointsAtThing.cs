namespace Quenvell.UI;

/// <summary>A sign with a <see cref="BillboardPointer"/>, which leads to the thing that the sign describes.</summary>
internal interface IPointsAtThing
{
    /// <summary>Where the thing is on the screen.</summary>
    Box Thing { get; }

    /// <summary>Whether there is no line from the sign to its thing, because it would cross something.</summary>
    bool HidesLine(in Box sign) => false;
}
