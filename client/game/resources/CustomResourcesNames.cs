using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Resources;

/// <summary>The names of resources that the server gives none.</summary>
public sealed class CustomResourcesNames
{
    [Wired] private readonly List<ResourceNameData> resourceNames = [];

    /// <summary>Translated; empty for a resource that is not listed.</summary>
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
