namespace Tessary.Client.Engine.Ui.Dialogs.Conditions;

/// <summary>
/// Finds the conditions that templates refer to by name, for example to decide whether a tab is shown. Features supply the
/// conditions through an <see cref="ITabDataProvider"/>.
/// </summary>
public static class CommonTabDataProvider
{
    public const string NO_CONDITION = "No condition";

    /// <summary>
    /// Stores the container. The providers are created later, when a condition is first needed, because not all features are
    /// installed yet.
    /// </summary>
    public static void InitContainer(Container container) =>
        Stage.Current.Provide(new Registry { Providers = new(() => Gather(container)) });

    /// <summary>Finds the condition that decides whether a tab or button is shown.</summary>
    public static T? GetTabData<T>(string name)
    {
        foreach (var provider in Stage.Current.Get<Registry>().Providers.Value.OfType<TabDataProvider<T>>())
        {
            if (provider.TryGetDataByName(name, out var data))
                return data;
        }

        ErrorTracking.Log($"Tab data is missing for: {name}");
        return default;
    }

    /// <summary>The names of all conditions, whatever their type.</summary>
    public static string[] GetNamesArray() =>
        [.. Stage.Current.Get<Registry>().Providers.Value.SelectMany(provider => provider.NamesList)];

    private static IReadOnlyList<ITabDataProvider> Gather(Container container)
    {
        var providers = container.ResolveAll<ITabDataProvider>();
        var names = new HashSet<string>();
        foreach (var provider in providers)
        {
            provider.Init();
            if (provider.NamesList.FirstOrDefault(name => !names.Add(name)) is { } duplicate)
                throw new InvalidOperationException($"Duplicate name in TabDataProviders : {duplicate}");
            provider.SetContainer(container);
        }

        return providers;
    }

    private sealed class Registry
    {
        public Lazy<IReadOnlyList<ITabDataProvider>> Providers { get; init; } = new([]);
    }
}
