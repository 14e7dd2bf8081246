using System.Reflection;

namespace Quenvell.Game;

/// <summary>
/// Base class of objects that save some of their fields. These are marked with <see cref="SaveFieldAttribute"/>, may be private or inherited, and are stored in
/// one file under a common prefix.
/// </summary>
public abstract class SavableObject
{
    private readonly SaveManager _saveManager;
    private readonly SaveFileEnum _saveFile;
    private readonly (string Key, FieldInfo Field)[] _savableFields;

    protected SavableObject(SaveManager saveManager, SaveFileEnum saveFile, SaveKeysEnum saveKey)
    {
        (_saveManager, _saveFile) = (saveManager, saveFile);
        _savableFields = [.. FieldsOf(GetType()).Select(field => ($"{saveKey}{field.Name}", field))];
    }

    /// <summary>The saved fields of a type, including inherited ones.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        const BindingFlags declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var at = type; at is not null; at = at.BaseType)
        {
            foreach (var field in at.GetFields(declared))
            {
                if (field.IsDefined(typeof(SaveFieldAttribute))) yield return field;
            }
        }
    }

    /// <summary>Saves the fields within ten seconds, or at the end of this tick if an immediate write is forced.</summary>
    protected void SaveFields(bool forceImmediateWrite)
    {
        foreach (var (key, field) in _savableFields) _saveManager.PushValueToSave(_saveFile, key, field.GetValue(this), field.FieldType);
        if (forceImmediateWrite) _saveManager.RequestWrite();
    }

    /// <summary>Loads the fields. A field that was never saved, or saved as null, keeps its initial value.</summary>
    protected void LoadFields()
    {
        foreach (var (key, field) in _savableFields)
        {
            if (_saveManager.LoadValue(_saveFile, key, field.FieldType) is { } value)
                field.SetValue(this, field.GetCustomAttribute<SaveFieldAttribute>()!.BringIntoRange(value));
        }
    }
}
