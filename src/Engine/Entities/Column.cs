/*
 * Stores the values of a component type in an array and lets code that knows only the type's index
 * move them through the abstract base. Take and Copy address rows by number and leave the counting
 * to the caller, while Append and AppendCopy fill the array in sequence with a count of their own,
 * which Clear resets. Casts between columns are unchecked, so both must have the same type.
 */
using System.Runtime.CompilerServices;

namespace Corvamere.Engine;

/// <summary>The values of one component type, with one value per row.</summary>
internal abstract class Column(int type)
{
    public readonly int Type = type;

    public abstract string Name { get; }

    public abstract Column Empty(int capacity);

    public abstract void Resize(int capacity);

    /// <summary>Removes a row. Its value moves to the other column, if there is one, and the last row fills the gap.</summary>
    public abstract void Take(int row, int last, Column? to, int at);

    public abstract void Copy(int row, Column to, int at);

    public abstract int AppendCopy(Column from, int row);

    public abstract void Clear();
}

internal sealed class Column<T>(int capacity) : Column(Component<T>.Index)
{
    public T[] Items = new T[capacity];
    private int _appended;

    public override string Name => typeof(T).Name;

    public override Column Empty(int capacity) => new Column<T>(capacity);

    public override void Resize(int capacity)
    {
        // Skips zeroing, so for types without references the rows beyond the copied ones hold
        // arbitrary data until they are written.
        var items = GC.AllocateUninitializedArray<T>(capacity);
        Items.AsSpan(0, Math.Min(Items.Length, capacity)).CopyTo(items);
        Items = items;
    }

    public override void Take(int row, int last, Column? to, int at)
    {
        var items = Items;
        if (to is not null) Unsafe.As<Column<T>>(to).Items[at] = items[row];
        items[row] = items[last];
        // Drops the references in the vacated row, which would otherwise keep objects alive. This
        // also covers row == last, where the line above changes nothing.
        if (RuntimeHelpers.IsReferenceOrContainsReferences<T>()) items[last] = default!;
    }

    public override void Copy(int row, Column to, int at) => Unsafe.As<Column<T>>(to).Items[at] = Items[row];

    public override int AppendCopy(Column from, int row) => Append(Unsafe.As<Column<T>>(from).Items[row]);

    public override void Clear()
    {
        if (RuntimeHelpers.IsReferenceOrContainsReferences<T>()) Array.Clear(Items, 0, _appended);
        _appended = 0;
    }

    public int Append(in T value)
    {
        // A full column of 1 grows to 16, one of 64 to 128.
        if (_appended == Items.Length) Resize(Math.Max(16, _appended * 2));
        Items[_appended] = value;
        return _appended++;
    }
}
