/*
 * Initialize stores the injected services and subscribes to resource updates; SetResourceType then
 * picks what is shown. Initialize has to run first, because SetResourceType reads the sprites and
 * the model.
 */
namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Shows how much the player has of one resource, and keeps it up to date.</summary>
public sealed class ResourceInfoView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly Text resourceText = null!;

    private IResourceModelDataProvider resources = null!;
    private IResourceSpriteResolver sprites = null!;
    /// <summary>
    /// Null until SetResourceType is called, and updates are ignored until then.
    /// </summary>
    private ResourceType? currentResourceType;

    public void SetResourceType(ResourceType type)
    {
        currentResourceType = type;
        resourceImage.Sprite = sprites.GetSpriteForResource(type);
        ShowAmount(type);
    }

    [Inject]
    private void Initialize(
        ResourcesUpdateSignal updated, IResourceSpriteResolver spriteResolver, IResourceModelDataProvider model)
    {
        sprites = spriteResolver;
        resources = model;
        Subscribe(updated, types =>
        {
            // The signal names the changed types, so the text is rewritten only when the shown one
            // is among them.
            if (currentResourceType is { } type && types.Contains(type))
                ShowAmount(type);
        });
    }

    private void ShowAmount(ResourceType type) => resourceText.Text = resources.GetResourceByType(type).ToString();
}
