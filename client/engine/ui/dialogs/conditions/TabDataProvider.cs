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

public abstract class TabDataProvider<T> : ITabDataProvider
{
    private readonly OrderedDictionary<string, T> items = [];

    public IEnumerable<string> NamesList => items.Keys;

    public Type Type => typeof(T);

    public abstract void Init();

    public virtual void SetContainer(Container container)
    {
        foreach (var item in items.Values.OfType<AbstractCondition>())
            container.Inject(item);
    }

    public bool TryGetDataByName(string name, out T? data) => items.TryGetValue(name, out data);

    /// <exception cref="ArgumentException">The name is taken.</exception>
    protected void AddData(string name, T data) => items.Add(name, data);
}
