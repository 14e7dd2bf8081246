namespace Quenvell.UI;

/// <summary>Knows which places in the world the open cards describe.</summary>
public sealed class OpenBillboards
{
    private readonly List<Vector3> _places = [];

    /// <summary>Returns whether a card describes this position in the world. The tolerance is a horizontal distance.</summary>
    public bool IsAnyAbout(Vector3 place, float tolerance)
    {
        foreach (var described in _places)
        {
            if (Vector3.Distance(described.Flat(), place.Flat()) < tolerance) return true;
        }

        return false;
    }

    internal void Clear() => _places.Clear();

    internal void Add(Vector3 place) => _places.Add(place);
}
