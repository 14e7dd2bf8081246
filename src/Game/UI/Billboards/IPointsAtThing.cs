namespace Quenvell.UI;

/// <summary>A sign with a <see cref="BillboardPointer"/>, which leads to the thing that the sign describes.</summary>
internal interface IPointsAtThing
{
    /// <summary>Where the thing is on the screen.</summary>
    Box Thing { get; }

    /// <summary>Returns the line to the thing from a sign at this place.</summary>
    CardLine LineFrom(in Box sign, float scale) => CardLine.Between(sign, Thing, scale);
}
