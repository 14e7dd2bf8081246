using System.Reflection;

namespace Quenvell.Game;

/// <summary>
/// What keeps state between two runs. Its fields marked with <see cref="SaveFieldAttribute"/>, also private ones and those of
/// base classes, lie in one save file under its own prefix.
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

    /// <summary>The fields that are saved for an object of this type.</summary>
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

    /// <summary>Has the fields saved within ten seconds, or at the end of this tick for what must not be lost.</summary>
    protected void SaveFields(bool forceImmediateWrite)
    {
        foreach (var (key, field) in _savableFields) _saveManager.PushValueToSave(_saveFile, key, field.GetValue(this), field.FieldType);
        if (forceImmediateWrite) _saveManager.RequestWrite();
    }

    /// <summary>Fills the fields with what was saved. What was not, or as null, keeps its first value.</summary>
    protected void LoadFields()
    {
        foreach (var (key, field) in _savableFields)
        {
            if (_saveManager.LoadValue(_saveFile, key, field.FieldType) is { } value)
                field.SetValue(this, field.GetCustomAttribute<SaveFieldAttribute>()!.BringIntoRange(value));
        }
    }
}
