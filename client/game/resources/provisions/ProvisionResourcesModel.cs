/*
 * Keeps the configured provision types in memory and the player's HUD choice in the player
 * preferences, so Invalidate drops the former but not the latter. The candidates for the HUD are
 * not stored here: each read asks the resource model. Reading and writing go through separate
 * interfaces.
 */
namespace Tessary.Client.Game.Resources.Provisions;

public interface IProvisionResourcesModelGetter
{
    IReadOnlyList<ResourceType> HUDRelevantResources { get; }

    IReadOnlyList<ResourceType> GetConfiguredProvisionResources();

    /// <summary>Returns null if the player has not chosen a resource on this device.</summary>
    ResourceType? GetSelectedHUDResource();
}

public interface IProvisionResourcesModelSetter
{
    void SetProvisionResources(IEnumerable<ResourceType> types);

    void SetHUDResource(ResourceType type);
}

public sealed class ProvisionResourcesModel(HUDProvisionResourceSelectedSignal.Trigger selected, IResourceModel resources)
    : InvalidatableModel, IProvisionResourcesModelGetter, IProvisionResourcesModelSetter
{
    private const string LAST_SELECTED_HUD_RESOURCE = "LAST_SELECTED_HUD_RESOURCE";

    private readonly List<ResourceType> provisionResources = [];

    /// <summary>
    /// The set is checked before it is fetched, and an absent set gives an empty list, so callers
    /// can search the result without a null check.
    /// </summary>
    public IReadOnlyList<ResourceType> HUDRelevantResources =>
        resources.HasResourceSet(ResourceSetId.REQUIREMENTS_CH21)
            ? resources.GetResourceSet(ResourceSetId.REQUIREMENTS_CH21)
            : [];

    public IReadOnlyList<ResourceType> GetConfiguredProvisionResources() => provisionResources;

    public ResourceType? GetSelectedHUDResource() =>
        ResourceType.GetExistingResourceType(PlayerPrefsHelper.GetString(LAST_SELECTED_HUD_RESOURCE));

    /// <summary>
    /// Appends to the list, so the types of several calls add up, duplicates included, until
    /// Invalidate clears them.
    /// </summary>
    public void SetProvisionResources(IEnumerable<ResourceType> types) => provisionResources.AddRange(types);

    public void SetHUDResource(ResourceType type)
    {
        // Stored by name, because GetSelectedHUDResource turns the name back into a type.
        PlayerPrefsHelper.SetString(LAST_SELECTED_HUD_RESOURCE, type.GetName());
        selected.Fire();
    }

    public override void Invalidate() => provisionResources.Clear();
}
