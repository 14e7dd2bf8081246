namespace Quenvell.Game;

/// <summary>Saves a list of records that have an id. Derived classes declare the saved field, since its name is part of the file format.</summary>
public abstract class SavableList<T>(SaveManager saveManager, SaveFileEnum saveFile, SaveKeysEnum saveKey) : SavableObject(saveManager, saveFile, saveKey)
    where T : class
{
    protected abstract List<T> Elements { get; }

    /// <summary>Loads the list. Records without an id are removed, because nothing can refer to them.</summary>
    public virtual void InitializeSave()
    {
        LoadFields();
        Elements.RemoveAll(element => string.IsNullOrEmpty(IdOf(element)));
    }

    /// <summary>The list itself, not a copy, in the order in which records were added.</summary>
    public List<T> GetDataFromSave() => Elements;

    public T? GetDataFromSave(string id)
    {
        foreach (var element in Elements)
        {
            if (IdOf(element) == id) return element;
        }

        return null;
    }

    public void AddElementToSave(T element)
    {
        Elements.Add(element);
        SaveFields(forceImmediateWrite: true);
    }

    public void RemoveElementFromSave(string id)
    {
        if (Elements.RemoveAll(element => IdOf(element) == id) > 0) SaveFields(forceImmediateWrite: true);
    }

    protected abstract string IdOf(T element);
}
