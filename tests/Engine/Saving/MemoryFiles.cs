namespace Corvamere.Engine.Tests;

/// <summary>A folder in memory. It can stop after a number of operations, even in the middle of a write, like a machine that loses power.</summary>
internal sealed class MemoryFiles : ISaveFiles
{
    public Dictionary<string, byte[]> Files { get; private init; } = [];
    public int OperationsLeft { get; set; } = int.MaxValue;

    public MemoryFiles Copy() => new() { Files = new(Files) };

    public bool Exists(string name) => Files.ContainsKey(name);

    public byte[] Read(string name) => Files[name];

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        // A write takes two operations. After the first one, half of the content is there.
        Files[name] = content[..(content.Length / 2)].ToArray();
        Operate();
        Files[name] = content.ToArray();
        Operate();
    }

    public void Move(string from, string to)
    {
        Operate();
        Files.Remove(from, out var content);
        Files[to] = content ?? throw new IOException($"{from} does not exist.");
    }

    public void Delete(string name)
    {
        Operate();
        Files.Remove(name);
    }

    private void Operate()
    {
        if (OperationsLeft-- <= 0) throw new IOException("The machine stopped.");
    }
}
