namespace Quenvell.Game;

/// <summary>Keeps a list of records that go by an id. The saved field is that of the derived class, since its name is part of the file format.</summary>
public abstract class SavableList<T>(SaveManager saveManager, SaveFileEnum saveFile, SaveKeysEnum saveKey) : SavableObject(saveManager, saveFile, saveKey)
    where T : class
{
    protected abstract List<T> Elements { get; }

    /// <summary>What lost its id could never be found.</summary>
    public virtual void InitializeSave()
    {
        LoadFields();
        Elements.RemoveAll(element => string.IsNullOrEmpty(IdOf(element)));
    }

    /// <summary>The live list, in the order in which they came.</summary>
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
