using System.Text;

namespace Corvamere.Engine;

/// <summary>The source of a shader for the graphics card, with its <c>#include "Folder/Name.glsl"</c> lines replaced and its names defined.</summary>
public sealed class ShaderText
{
    private const string LoweredLine = "#pragma lowered ";

    private readonly ContentFiles _files;
    private readonly List<string> _keys = [];
    private readonly StringBuilder _text = new();

    private ShaderText(ContentFiles files) => _files = files;

    /// <summary>Keys of all files that are part of the source. In messages of the graphics driver, files are numbered by their index in this list.</summary>
    public IReadOnlyList<string> Keys => _keys;

    /// <summary>The value of a line that starts with <c>#pragma lowered</c>.</summary>
    public Lowering Lowering { get; private set; }

    public string Text => _text.ToString();

    public static ShaderText Read(ContentFiles files, string key, IReadOnlyList<string> defines)
    {
        var shader = new ShaderText(files);
        shader._text.Append("#version 330\n");
        foreach (var name in defines) shader._text.Append("#define ").Append(name).Append('\n');
        shader.Append(key, "");
        return shader;
    }

    private static Lowering ReadLowering(string word, string place) =>
        Enum.TryParse<Lowering>(word, true, out var lowering) ? lowering : throw new ContentException($"{place}: nothing is lowered as '{word}'.");

    private void Append(string key, string from)
    {
        if (_keys.Contains(key)) return;
        if (!_files.Exists(key)) throw new ContentException($"{from}there is no shader file '{key}'.");
        var number = _keys.Count;
        _keys.Add(key);
        _text.Append("#line 1 ").Append(number).Append('\n');
        var lines = _files.Text(key).ReplaceLineEndings("\n").Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            if (lines[i].StartsWith(LoweredLine, StringComparison.Ordinal)) Lowering = ReadLowering(lines[i][LoweredLine.Length..], $"{key}({i + 1})");
            if (!lines[i].StartsWith("#include ", StringComparison.Ordinal))
            {
                _text.Append(lines[i]).Append('\n');
                continue;
            }

            Append(lines[i]["#include ".Length..].Trim().Trim('"'), $"{key}({i + 1}): ");
            _text.Append("#line ").Append(i + 2).Append(' ').Append(number).Append('\n');
        }
    }
}
