namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationSetter
{
    /// <summary>Replaces all entries. Of two for one building the later counts.</summary>
    void SetManipulationEntries(IValueManipulationEntry[] entries);

    void ClearCloneCaches();
    void AddManipulatedClone(ICityEntityConfig original, ICityEntityConfig manipulated);
}
