namespace Tessary.Client.Engine.Ui.Dialogs.Conditions;

/// <summary>Names the conditions, or other items, of one type. A feature binds its provider to this interface.</summary>
public interface ITabDataProvider
{
    IEnumerable<string> NamesList { get; }

    Type Type { get; }

    /// <summary>Adds the items.</summary>
    void Init();

    /// <summary>Lets the items get what they depend on.</summary>
    void SetContainer(Container container);
}
