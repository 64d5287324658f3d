namespace Tessary.Client.Engine.Ui.Dialogs.Conditions;

/// <summary>
/// Turns the condition names in templates into the items that the bound <see cref="ITabDataProvider"/>s have for them.
/// </summary>
public static class CommonTabDataProvider
{
    public const string NO_CONDITION = "No condition";

    /// <summary>The providers are gathered at the first lookup, when all features have been installed.</summary>
    public static void InitContainer(Container container) =>
        Stage.Current.Provide(new Registry { Providers = new(() => Gather(container)) });

    /// <summary>The item of that type and name; null, after a breadcrumb, if there is none.</summary>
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

    /// <summary>The names of the items of all types.</summary>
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
