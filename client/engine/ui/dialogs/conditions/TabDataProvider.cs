namespace Tessary.Client.Engine.Ui.Dialogs.Conditions;

/// <summary>
/// Supplies conditions that templates refer to by name, for example to say when a tab is shown. Each feature can bind its own
/// provider.
/// </summary>
public interface ITabDataProvider
{
    IEnumerable<string> NamesList { get; }

    Type Type { get; }

    /// <summary>Creates the provider's conditions, which decide whether a tab or button is shown.</summary>
    void Init();

    /// <summary>Gives the conditions access to the game's data, which they check.</summary>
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

    /// <exception cref="ArgumentException">The name is already in use.</exception>
    protected void AddData(string name, T data) => items.Add(name, data);
}
