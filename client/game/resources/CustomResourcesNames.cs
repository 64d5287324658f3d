using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Resources;

/// <summary>The client's own names for resources that have no name in the server's data, such as "Time" or "Level".</summary>
public sealed class CustomResourcesNames
{
    [Wired] private readonly List<ResourceNameData> resourceNames = [];

    /// <summary>The translated name; empty for a resource that is not listed.</summary>
    public string GetResorceName(string resourceId) =>
        resourceNames.Find(entry => entry.ResourceId == resourceId) is { } found ? Translation.Of(found.ResourceNameLocaKey) : "";

    private sealed class ResourceNameData
    {
        public string ResourceId { get; init; } = "";

        public string ResourceNameLocaKey { get; init; } = "";
    }
}

public static class ResourceSettings
{
    extension(ISettings settings)
    {
        public CustomResourcesNames? GetCustomResourcesNames() =>
            settings.Load<CustomResourcesNames>(nameof(CustomResourcesNames));

        public ResourceSetups? GetResourceSetups() => settings.Load<ResourceSetups>(nameof(ResourceSetups));
    }
}
