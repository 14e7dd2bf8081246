namespace Quenvell.Game;

/// <summary>A saved list of records that are found by an id.</summary>
public interface ISavable<T> where T : class
{
    T? GetDataFromSave(string id);

    void InitializeSave();

    void AddElementToSave(T element);

    void RemoveElementFromSave(string id);
}
